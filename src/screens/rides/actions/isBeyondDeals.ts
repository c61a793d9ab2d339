import type { Ride } from '@/api/records/ride';

/** Nobody looks for a carrier any more. */
export function isBeyondDeals({ state }: Pick<Ride, 'state'>): boolean {
  return state === 'removed' || state === 'expired' || state === 'completed';
}
