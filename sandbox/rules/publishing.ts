import type { MarketEvent } from '../events';
import { INVALID, invalidFields, notPossible } from '../refusals';
import type { RidePlace, RideRecord, RideState, UserRecord } from '../store/records';
import type { Store } from '../store/store';
import { toSlug } from '../texts';
import { deletePhotos } from './photos';
import { republishRide } from './rides';

/** Cubic metres above which only professional carriers can make offers. */
const MAX_VOLUME_FOR_ALL = 4;
const EDITABLE_STATES: RideState[] = ['published', 'standby', 'expired', 'moderated'];

/** The fields of a ride that its owner can write. */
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
  | 'has_inventory'
  | 'has_heavy_objects'
  | 'objects'
  | 'rider_extra_information'
>;

export function publishRide(store: Store, owner: UserRecord, content: RideContent): RideRecord {
  checkContent(content);
  return addRide(store, { ...content, photos: [], owner_id: owner.id });
}

/** Saves an owner's changes. A ride that moderation has taken offline is published again. */
export function editRide(store: Store, ride: RideRecord, content: RideContent): MarketEvent[] {
  requireEditable(ride);
  checkContent(content);
  const kept = new Set(content.objects.map(({ id }) => id));
  for (const { id, photos } of ride.objects) if (!kept.has(id)) deletePhotos(store, photos);
  Object.assign(ride, content, deriveFrom(content));
  return ride.state === 'moderated' ? republishRide(store, ride) : [];
}

export function requireEditable(ride: RideRecord): void {
  if (ride.is_automatic || !EDITABLE_STATES.includes(ride.state)) throw notPossible();
}

function checkContent(content: RideContent): void {
  const { objects, volume, price, from_pickup_day, to_pickup_day } = content;
  const hasContent = objects.length > 0 ? objects.every(({ title, qty }) => title && qty > 0) : volume > 0;
  const refused = {
    from_address: !isLocated(content.from),
    to_address: !isLocated(content.to),
    ride_objects_attributes: !hasContent,
    price: price <= 0,
    from_pickup_date: !from_pickup_day || from_pickup_day > to_pickup_day,
  };
  const names = Object.entries(refused).flatMap(([name, isRefused]) => (isRefused ? [name] : []));
  if (names.length > 0) throw invalidFields(Object.fromEntries(names.map((name) => [name, INVALID])));
}

function isLocated({ city, lat, lng }: RidePlace): boolean {
  return city !== '' && lat !== null && lng !== null;
}

/** Adds a published ride. The seed also sets other states. */
export function addRide(
  store: Store,
  ride: RideContent & Pick<RideRecord, 'owner_id' | 'photos'> & Partial<RideRecord>,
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
