import { apiClient } from '@/api/apiClient';
import { makeSure } from '@/api/makeSure';
import type { Ride } from '@/api/records/ride';
import { unwrap } from '@/api/unwrap';
import type { Translate } from '@/i18n/types';
import { QUERIES_MANIPULATORS } from '@/queries/editors/manipulators';
import { queryRide } from '@/queries/useRide';

/** Marks the ride as removed in the cached lists at once, and restores it if the request fails. */
export async function deleteRide(ride: Ride, t: Translate): Promise<void> {
  const rideId = ride.id;
  const showAs = (changedRide: Ride, answer?: Promise<unknown>) =>
    QUERIES_MANIPULATORS.rides.handleRideChange({ rideId, ride: changedRide, kind: 'replace', answer });

  const answer = makeSure({
    send: async () => unwrap(await apiClient.endpoints.rides.deleteRide({ rideId }), t),
    isDone: async () => (await queryRide({ rideId, t })).state === 'removed',
  });
  try {
    await showAs({ ...ride, state: 'removed' }, answer);
    await answer;
  } catch (error) {
    await showAs(ride);
    throw error;
  }
}
