import { WebBrowser } from '@/components/page/WebBrowser';
import { log } from '@/core/log';
import { addReturnLinkListener } from '@/platform/in-app-browser';
import { waitingTime } from '@/platform/waiting-time';
import type { Payment, StartedPayment } from './charge';
import { forgetOpenPayment, keepOpenPayment } from './openPayment';
import { isPaymentPageAddress } from './providerAddresses';

/**
 * How long to wait for the link that opened the app, in milliseconds: Android reports shortly before that the app is
 * active.
 */
const TIME_FOR_THE_LINK = 500;

interface PaymentPage {
  url: string;
  isReturnLink: (link: string) => boolean;
  payment: Payment;
  startedPayment: StartedPayment;
}

/**
 * Opens the page on which the user confirms a payment. Resolves with the link that led back to the app, or with undefined
 * if the user closed the page. Any app can open such a link, so it does not prove a payment.
 */
export async function visitPaymentPage(page: PaymentPage): Promise<string | undefined> {
  const { url, isReturnLink, payment, startedPayment } = page;
  const { rideId, offer, t } = payment;
  if (!isPaymentPageAddress(url)) throw new Error('The payment page is not safe.');

  let stopListening = () => {};
  const cameBack = new Promise<string>((resolve) => {
    stopListening = addReturnLinkListener((link) => {
      if (!isReturnLink(link)) return;
      log('visitPaymentPage', 'Received callback. continuing...');
      resolve(link);
      WebBrowser.dismissBrowser().catch(() => {});
    });
  });
  const wasLeft = async () => {
    await WebBrowser.openInside(url, { close: t('close', { ns: 'commons' }) });
    await new Promise((resolve) => setTimeout(resolve, waitingTime(TIME_FOR_THE_LINK)));
    return undefined;
  };

  keepOpenPayment({ rideId, offerId: offer.id, ...startedPayment });
  try {
    return await Promise.race([cameBack, wasLeft()]);
  } catch (error) {
    forgetOpenPayment();
    throw error;
  } finally {
    stopListening();
  }
}
