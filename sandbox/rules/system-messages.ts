import { escapeHtml } from '../escape-html';
import type { RideRecord, UserRecord } from '../store/records';
import { WEB_ROOT } from '../tables/addresses';

/** System messages are HTML, and the app opens their links on its own screens. */
export function describeBooking(ride: RideRecord): string {
  const link = writeLink(`my-account/my-rides/ride/${ride.slug}-${ride.id}`, ride.title);
  return `La livraison ${link} est réservée. Convenez ici des derniers détails.`;
}

/** Both parties get this text, so its link leads to the reader's own transactions. */
export function describeCompletion(): string {
  const link = writeLink('my-account/my-transactions', 'vos transactions');
  return `La livraison est confirmée. Le paiement figure dans ${link}.`;
}

export function describeCancellation(author: UserRecord, reason: string): string {
  const link = writeLink(`public/${author.id}`, author.firstname);
  return `${link} a annulé la livraison : « ${escapeHtml(reason)} ».`;
}

export function describeWithdrawal(carrier: UserRecord): string {
  return `${writeLink(`public/${carrier.id}`, carrier.firstname)} a retiré sa proposition.`;
}

function writeLink(path: string, text: string): string {
  return `<a href="${escapeHtml(`${WEB_ROOT}/${path}`)}">${escapeHtml(text)}</a>`;
}
