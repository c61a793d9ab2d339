import type { RideRecord } from '../store/records';
import type { Store } from '../store/store';
import { toSlug } from '../texts';

/** Moves and loads beyond this many cubic metres are for professional carriers. */
const MAX_VOLUME_FOR_ALL = 4;

/** What the owner says about a ride. */
export type RideContent = Pick<
  RideRecord,
  | 'environment'
  | 'title'
  | 'owner_status'
  | 'is_passenger'
  | 'from'
  | 'to'
  | 'from_pickup_day'
  | 'to_pickup_day'
  | 'price'
  | 'rider_price'
  | 'price_formula'
  | 'volume'
  | 'has_heavy_objects'
  | 'objects'
  | 'photos'
  | 'rider_extra_information'
>;

/** Adds a ride; the seed also says in which state it is. */
export function addRide(
  store: Store,
  ride: RideContent & Pick<RideRecord, 'owner_id'> & Partial<RideRecord>,
): RideRecord {
  const now = store.clock.now().toISOString();
  return store.rides.add({
    state: 'published',
    is_automatic: false,
    api_application: null,
    delivery_options: [],
    seller_availabilities: null,
    buyer_availabilities: null,
    seller_tracking: null,
    buyer_tracking: null,
    history: [{ event_name: 'published', event_date: now }],
    unlisted_offers_count: 0,
    waiting_for_payment_offer_id: null,
    accepted_offer_id: null,
    delivery_state: null,
    delivery_confirmation_code: null,
    delivery_information: null,
    price_on_wallet: 0,
    completed_at: null,
    created_at: now,
    ...ride,
    ...deriveFrom(ride),
  });
}

function deriveFrom({
  title,
  from,
  to,
  volume,
}: RideContent): Pick<RideRecord, 'slug' | 'volume_only_for_pro'> {
  return {
    slug: toSlug(`${title} ${from.city} ${to.city}`),
    volume_only_for_pro: volume > MAX_VOLUME_FOR_ALL,
  };
}
