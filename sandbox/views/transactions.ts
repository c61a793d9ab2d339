import { hasInvoice } from '../rules/transactions';
import type { TransactionRecord } from '../store/records';
import { viewOffer } from './offers';
import { viewRide } from './rides';
import type { Viewer } from './viewer';

export function viewTransaction(
  viewer: Viewer,
  { user_id, ride_id, offer_id, ...transaction }: TransactionRecord,
) {
  const { store } = viewer;
  const [ride, offer] = [store.rides.get(ride_id), store.offers.get(offer_id)];
  const isInvoiced = hasInvoice(store, { user_id, ride_id, offer_id, ...transaction });
  return {
    ...transaction,
    ride: ride ? viewRide(viewer, ride) : null,
    offer: offer ? viewOffer(viewer, offer) : null,
    has_billing_documents: isInvoiced,
    billing_documents_available: isInvoiced,
  };
}
