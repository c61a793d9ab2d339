import type { Store } from '../store/store';

/** The people with whom someone has a delivery under way. */
export function getBookedPartners(store: Store, userId: number): Set<number> {
  const partners = new Set<number>();
  for (const offer of store.offers.all()) {
    if (offer.state !== 'accepted') continue;
    const ride = store.rides.get(offer.ride_id);
    if (ride?.state !== 'in_progress') continue;
    if (ride.owner_id === userId) partners.add(offer.user_id);
    if (offer.user_id === userId) partners.add(ride.owner_id);
  }
  return partners;
}
