import type { Ride } from '@/api/records/ride';

/** Whether the ride is over, so that no carrier can be booked for it. */
export function isBeyondDeals({ state }: Pick<Ride, 'state'>): boolean {
  return state === 'removed' || state === 'expired' || state === 'completed';
}
