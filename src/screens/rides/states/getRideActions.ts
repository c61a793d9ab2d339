import type { Offer } from '@/api/records/offer';
import type { Ride } from '@/api/records/ride';

/** The entries of a ride's menu. The buttons of the ride's page differ on purpose. */
export const RideAction = {
  Edit: 'Edit',
  Delete: 'Delete',
  CancelDelivery: 'CancelDelivery',
  CancelOffer: 'CancelOffer',
  Republish: 'Republish',
  ReportAClaim: 'ReportAClaim',
  OtherRequest: 'OtherRequest',
} as const;
export type RideAction = (typeof RideAction)[keyof typeof RideAction];

const { Edit, Delete, CancelDelivery, CancelOffer, Republish, ReportAClaim, OtherRequest } = RideAction;

interface RideView {
  ride?: Pick<Ride, 'state'> & { is_automatic?: boolean };
  /** The offer that matters to the viewer: for owners that of the engaged carrier, for others their own. */
  offer?: Pick<Offer, 'state'>;
}

export function getRideActions({ isRideOwner, ...view }: RideView & { isRideOwner: boolean }): RideAction[] {
  return isRideOwner ? getRideActionsAsRideOwner(view) : getRideActionsAsRider(view);
}

/** The entries of the menu for the ride's owner, first match wins. */
export function getRideActionsAsRideOwner({ ride, offer }: RideView): RideAction[] {
  if (ride?.state === 'published') return ride.is_automatic ? [Delete] : [Edit, Delete];
  if (ride?.state === 'in_progress' && offer?.state === 'accepted')
    return [CancelDelivery, ReportAClaim, OtherRequest];
  if (ride?.state === 'standby') return [Republish, Edit, Delete];
  if (ride?.state === 'completed' && offer?.state === 'completed') return [ReportAClaim, OtherRequest];
  if (ride?.state === 'expired') return [Republish, Delete];
  if (ride?.state === 'api_pending') return [Delete];
  return [];
}

/** The entries of the menu for everybody but the owner, first match wins. */
function getRideActionsAsRider({ ride, offer }: RideView): RideAction[] {
  if (!ride) return [];
  if (offer?.state === 'created') return [CancelOffer];
  if (offer?.state === 'accepted' && ride.state === 'in_progress')
    return [CancelDelivery, ReportAClaim, OtherRequest];
  if (offer?.state === 'completed' && ride.state === 'completed') return [ReportAClaim, OtherRequest];
  if (offer?.state === 'rejected' && ride.state === 'removed') return [OtherRequest];
  return offer?.state === 'cancelled' ? [OtherRequest] : [];
}
