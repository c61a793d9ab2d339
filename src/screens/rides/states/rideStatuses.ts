import type { OfferState } from '@/api/enumerations/offers';
import type { DeliveryState, RideState } from '@/api/enumerations/rides';
import type { ColorRole } from '@/components/theme/colors';

/** The colour of the dot for each state that a ride's label can show. The texts use the same keys. */
export const STATUS_INDICATOR_COLORS = {
  published: 'statusOnline',

  waiting_for_pick_up: 'statusInProgress',
  to_pick_up: 'statusInProgress',
  picked_up: 'statusInProgress',
  to_deliver: 'statusInProgress',

  api_pending: 'statusPending',
  standby: 'statusPending',
  created: 'statusPending',
  creating: 'statusPending',
  creating_prepaid: 'statusPending',
  messaging: 'statusPending',
  waiting_for_payment: 'statusPending',

  moderated: 'statusError',
  pending_cancelled: 'statusError',

  completed: 'statusDone',
  expired: 'statusDone',
  cancelled: 'statusDone',
  rejected: 'statusDone',
  other_rider: 'statusDone',
  removed: 'statusDone',
} as const satisfies Record<string, ColorRole>;

type RideStateKey = keyof typeof STATUS_INDICATOR_COLORS;

interface RiderView {
  deliveryState?: DeliveryState | null;
  /** The state of the offer that the label is about. */
  offerState?: OfferState | null;
}

interface RideView extends RiderView {
  rideState?: RideState | null;
  isOwner?: boolean;
  isPrepaid?: boolean;
}

/** The state that a ride's label shows, undefined for no label. Only the owner sees the state of the ride itself. */
export function getRideStateI18nKey({ isOwner, ...view }: RideView): RideStateKey | undefined {
  const key = isOwner ? getOwnerRideStateI18nKey(view) : getRiderRideStateI18nKey(view);
  // Show no label for a state that the app does not know, which a newer server may send.
  return key && key in STATUS_INDICATOR_COLORS ? key : undefined;
}

/** The state that the owner sees, first match wins. */
function getOwnerRideStateI18nKey({
  rideState,
  deliveryState,
  offerState,
  isPrepaid = false,
}: Omit<RideView, 'isOwner'>): RideStateKey | undefined {
  if (rideState === 'removed') return 'removed';
  if (offerState === 'pending_cancelled') return 'pending_cancelled';
  // Another carrier was booked than the one whose offer this is.
  if (rideState === 'in_progress' && (offerState === 'rejected' || offerState === 'cancelled'))
    return 'other_rider';
  if (!rideState || rideState === 'in_progress') return (rideState && deliveryState) || undefined;
  if (rideState === 'creating' && isPrepaid) return 'creating_prepaid';
  return rideState;
}

/** Carriers see the state of their own offer, not that of the ride. */
const RIDER_STATUSES: Record<Exclude<OfferState, 'accepted'>, RideStateKey> = {
  created: 'messaging',
  without_price: 'messaging',
  waiting_for_payment: 'waiting_for_payment',
  pending_cancelled: 'pending_cancelled',
  completed: 'completed',
  cancelled: 'cancelled',
  rejected: 'rejected',
};

function getRiderRideStateI18nKey({ deliveryState, offerState }: RiderView): RideStateKey | undefined {
  if (!offerState) return undefined;
  return offerState === 'accepted' ? (deliveryState ?? undefined) : RIDER_STATUSES[offerState];
}
