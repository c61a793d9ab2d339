import type { Ride } from '@/api/records/ride';

/** Prepaid rides and those of partners are settled without a talk, and what is over needs none. */
export function canSendMessage(
  ride: Pick<Ride, 'state' | 'is_automatic' | 'api_application_id'> | undefined,
): boolean {
  if (!ride || ride.is_automatic || ride.api_application_id) return false;
  return ride.state !== 'removed' && ride.state !== 'completed';
}
