import type { Ride } from '@/api/records/ride';

/** Prepaid rides, rides of partners and rides that are over have no conversation to write in. */
export function canSendMessage(
  ride: Pick<Ride, 'state' | 'is_automatic' | 'api_application_id'> | undefined,
): boolean {
  if (!ride || ride.is_automatic || ride.api_application_id) return false;
  return ride.state !== 'removed' && ride.state !== 'completed';
}
