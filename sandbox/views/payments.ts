import type { ChargeRecord, CreditCardRecord, PayInRecord } from '../store/records';

export function viewCard({ user_id, ...card }: CreditCardRecord) {
  return card;
}

/** A started payment, with the URL of the provider's page if the payer has to confirm there. */
export function viewPayIn({ id, payment_method_code }: PayInRecord, { page }: ChargeRecord, address: string) {
  const pageUrl = page && `${address}/provider/payments/${page.key}`;
  return {
    id,
    payment_method_code,
    mangopay_json:
      payment_method_code === 'credit_card'
        ? { PaymentType: 'CARD', ...(pageUrl && { SecureModeRedirectURL: pageUrl }) }
        : {},
    ...(payment_method_code === 'floa4x' && { floa_redirection_url: pageUrl }),
  };
}
