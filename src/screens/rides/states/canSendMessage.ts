import type { Ride } from '@/api/records/ride';
import { allows } from './ridePermissions';

/** Prepaid rides, rides of partners and rides that are over have no conversation to write in. */
export function canSendMessage(
  ride: Pick<Ride, 'state' | 'is_automatic' | 'api_application_id'> | undefined,
): boolean {
  return ride !== undefined && !ride.is_automatic && !ride.api_application_id && allows(ride, 'write');
}
