import { WebBrowser } from '@/components/page/WebBrowser';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { addReturnLinkListener } from '@/platform/in-app-browser';
import { waitingTime } from '@/platform/waiting-time';
import { isPaymentPageAddress } from './providerAddresses';

/** Android tells that its user is back a little before it hands over the link that has brought them. */
const TIME_FOR_THE_LINK = 500;

interface PaymentPage extends WithTranslation {
  url: string;
  isReturnLink: (link: string) => boolean;
}

/**
 * Shows a page on which the user confirms a payment. Resolves with the link by which it came back, or with nothing when
 * the user has left it. Any app can send such a link: it ends the visit and proves no payment.
 */
export async function visitPaymentPage({ url, isReturnLink, t }: PaymentPage): Promise<string | undefined> {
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

  try {
    return await Promise.race([cameBack, wasLeft()]);
  } finally {
    stopListening();
  }
}
