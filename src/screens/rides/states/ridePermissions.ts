import type { RideState } from '@/api/enumerations/rides';
import type { Ride } from '@/api/records/ride';

export type RidePermission =
  /** Carriers can make a first offer. */
  | 'offer'
  /** The owner and a carrier who has made an offer can propose other prices. */
  | 'negotiate'
  /** The owner can book a carrier. */
  | 'book'
  | 'edit'
  | 'republish'
  | 'delete'
  /** The owner and the carriers can write to each other. */
  | 'write';

/** What the server accepts for a ride in each state. Prepaid rides and rides of partners allow less. */
const RIDE_PERMISSIONS: Record<RideState, readonly RidePermission[]> = {
  creating: ['negotiate', 'write'],
  api_pending: ['negotiate', 'delete', 'write'],
  published: ['offer', 'negotiate', 'book', 'edit', 'delete', 'write'],
  standby: ['negotiate', 'edit', 'republish', 'delete', 'write'],
  moderated: ['negotiate', 'edit', 'delete', 'write'],
  expired: ['edit', 'republish', 'delete', 'write'],
  // An interrupted payment can be repeated, for the same carrier.
  waiting_for_payment: ['negotiate', 'book', 'write'],
  in_progress: ['write'],
  completed: [],
  removed: [],
};

export function allows({ state }: Pick<Ride, 'state'>, permission: RidePermission): boolean {
  // A newer server may send a state that the app does not know.
  const permissions: readonly RidePermission[] | undefined = RIDE_PERMISSIONS[state];
  return permissions?.includes(permission) ?? false;
}
