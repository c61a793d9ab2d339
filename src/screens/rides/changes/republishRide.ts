import { apiClient } from '@/api/apiClient';
import { getErrorFromResponse } from '@/api/getErrorFromResponse';
import type { Ride } from '@/api/records/ride';
import { unwrap } from '@/api/unwrap';
import { makeSure } from '@/api/makeSure';
import type { DatesRange } from '@/components/calendar/datesRange';
import { toDay } from '@/core/days';
import type { WithTranslation } from '@/i18n/types';
import { queryRide } from '@/queries/useRide';
import { getRideUpdate } from '@/screens/publishing/edit/getRideUpdate';
import { transformRideToRideStepsValues } from '@/screens/publishing/edit/transformRideToRideStepsValues';

interface Republishing extends WithTranslation {
  ride: Pick<Ride, 'id' | 'state'>;
  /** The new pick-up window, or null to keep the old one. */
  range: DatesRange;
}

/**
 * Saves the new pick-up window, then publishes the ride again. Returns whether the ride has this window: if it cannot be
 * saved, the server chooses one.
 */
export async function republishRide({ ride, range, t }: Republishing): Promise<{ hasWindow: boolean }> {
  const { publishRide, publishStandbyRide } = apiClient.endpoints.rides;
  const hasWindow = !range || (await saveWindow({ rideId: ride.id, range, t }));

  const publish = ride.state === 'standby' ? publishStandbyRide : publishRide;
  await makeSure({
    send: async () => unwrap(await publish(ride.id), t),
    isDone: async () => (await queryRide({ rideId: ride.id, t })).state === 'published',
  });
  return { hasWindow };
}

interface NewWindow extends WithTranslation {
  rideId: number;
  range: NonNullable<DatesRange>;
}

async function saveWindow({ rideId, range, t }: NewWindow): Promise<boolean> {
  const stored = await queryRide({ rideId, t });
  const { from_pickup_date: first, to_pickup_date: last } = stored;
  if (toDay(first) === range.start && toDay(last) === range.end) return true;
  // The app cannot describe a grocery ride in a request.
  if (stored.environment === 'grocery') return false;

  // Send all fields that an owner may change, and no others, as the server expects.
  const response = await apiClient.endpoints.rides.updateRide({
    ...getRideUpdate(stored, transformRideToRideStepsValues(stored)),
    from_pickup_date: range.start,
    to_pickup_date: range.end,
  });
  if (response.ok) return true;

  // An old ride may lack what the server asks for today, such as the coordinates of its places.
  const refusal = getErrorFromResponse(response, t);
  const { errors } = refusal;
  if (!errors || errors.from_pickup_date || errors.to_pickup_date) throw refusal;
  return false;
}
