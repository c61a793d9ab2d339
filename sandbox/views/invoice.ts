import { toFrenchDay } from '../clock';
import { createPdf } from '../pdf';
import { getCheckoutAmounts } from '../rules/checkout';
import { getPaidAmount } from '../rules/wallet';
import type { OfferRecord, RideRecord } from '../store/records';
import { formatDay, formatEuros } from '../texts';
import type { Viewer } from './viewer';

/** Creates the PDF invoice of a delivery. The owner's copy lists all amounts, the carrier's copy only their share. */
export function drawInvoice({ store, user }: Viewer, ride: RideRecord, offer: OfferRecord): Buffer {
  const { insurance_price, coupon_value } = getCheckoutAmounts(store, offer);
  const share: [label: string, amount: number] = ['Part versée au porteur', offer.rider_price];
  const rows: [label: string, amount: number][] =
    user.id === ride.owner_id
      ? [
          share,
          ['Frais de mise en relation', offer.price - offer.rider_price],
          ['Assurance', insurance_price],
          ['Code promotion', -coupon_value],
          ['Total TTC', getPaidAmount(offer)],
        ]
      : [share];
  return createPdf([
    `Velmaro - Facture ${ride.id}`,
    ride.completed_at ? formatDay(toFrenchDay(new Date(ride.completed_at))) : '',
    `${ride.title}, ${ride.from.city} - ${ride.to.city}`,
    '',
    ...rows
      .filter(([, amount]) => amount !== 0)
      .map(([label, amount]) => `${label} : ${formatEuros(amount)}`),
  ]);
}
