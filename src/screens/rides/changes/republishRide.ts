import { apiClient } from '@/api/apiClient';
import type { Ride } from '@/api/records/ride';
import { unwrap } from '@/api/unwrap';
import { makeSure } from '@/api/makeSure';
import type { DatesRange } from '@/components/calendar/datesRange';
import type { WithTranslation } from '@/i18n/types';
import { queryRide } from '@/queries/useRide';
import { getRideUpdate } from '@/screens/publishing/edit/getRideUpdate';
import { transformRideToRideStepsValues } from '@/screens/publishing/edit/transformRideToRideStepsValues';

interface Republishing extends WithTranslation {
  ride: Pick<Ride, 'id' | 'state'>;
  /** The new pick-up window, or null to keep the old one. */
  range: DatesRange;
}

/** Saves the new pick-up window, then publishes the ride again. */
export async function republishRide({ ride, range, t }: Republishing): Promise<void> {
  const { updateRide, publishRide, publishStandbyRide } = apiClient.endpoints.rides;
  if (range) {
    // Send all fields that an owner may change, and no others, as the server expects.
    const stored = await queryRide({ rideId: ride.id, t });
    const response = await updateRide({
      ...getRideUpdate(stored, transformRideToRideStepsValues(stored)),
      from_pickup_date: range.start,
      to_pickup_date: range.end,
    });
    unwrap(response, t);
  }

  const publish = ride.state === 'standby' ? publishStandbyRide : publishRide;
  await makeSure({
    send: async () => unwrap(await publish(ride.id), t),
    isDone: async () => (await queryRide({ rideId: ride.id, t })).state === 'published',
  });
}
