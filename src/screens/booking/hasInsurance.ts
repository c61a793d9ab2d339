import type { Ride } from '@/api/records/ride';

/** Household moves are insured elsewhere. */
export function hasInsurance({ environment }: Pick<Ride, 'environment'>): boolean {
  return environment !== 'relocation';
}
