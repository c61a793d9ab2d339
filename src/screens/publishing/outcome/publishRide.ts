import { apiClient } from '@/api/apiClient';
import { isRefusal, RefusedRequestError } from '@/api/getErrorFromResponse';
import type { NewRide } from '@/api/records/newRide';
import type { Ride } from '@/api/records/ride';
import { unwrap } from '@/api/unwrap';
import { sendOnce } from '@/api/sendOnce';
import { hasPassed } from '@/components/calendar/datesRange';
import { applicationStore } from '@/core/applicationStore';
import { log } from '@/core/log';
import type { PublishRideType } from '@/core/store/publishingSlice';
import { isDeepEqual } from '@/forms/isDeepEqual';
import type { WithTranslation } from '@/i18n/types';
import { queryPaginatedCurrentUserRides } from '@/queries/paged/useInfiniteCurrentUserRides';
import { queryRide } from '@/queries/useRide';
import { findPhotos, getDraft } from '../drafts';
import { saveRide } from '../edit/saveRide';
import { transformRideStepsValuesToRide } from '../payload/transformRideStepsValuesToRide';
import type { RideStepsValues } from '../stepsValues';

interface Publication extends WithTranslation {
  rideType: PublishRideType;
}

/**
 * Publishes what the draft holds. What the server has of it already is remembered with the draft: one that goes out again,
 * be it after a restart, becomes no second ride.
 */
export async function publishRide({
  rideType,
  t,
}: Publication): Promise<{ ride: Ride; hasLostPhotos: boolean }> {
  const { values, lostPhotos } = await findPhotos(getDraft(rideType)?.steps ?? {});
  const hasLostPhotos = lostPhotos > 0;

  const earlierRide = await findEarlierRide({ rideType, t });
  const ride = earlierRide ?? (await createRideOnce({ rideType, values, t }));
  if (!earlierRide && isSameContent(getDraft(rideType)?.sentSteps, values)) return { ride, hasLostPhotos };

  // An earlier try has come through after all, and the sender has thought of something better since.
  applicationStore.getState().notePublishRideDraft(rideType, { rideId: ride.id });
  const saved = { ride, photoIds: {} };
  await saveRide({ saved, values, t });
  return { ride: saved.ride, hasLostPhotos };
}

/** Nothing when its owner has deleted it meanwhile. */
async function findEarlierRide({ rideType, t }: Publication): Promise<Ride | undefined> {
  const rideId = getDraft(rideType)?.rideId;
  if (rideId === undefined) return undefined;
  try {
    const ride = await queryRide({ rideId, t });
    return ride.state === 'removed' ? undefined : ride;
  } catch (error) {
    if (isRefusal(error)) return undefined;
    throw error;
  }
}

async function createRideOnce({
  rideType,
  values,
  t,
}: Publication & { values: RideStepsValues }): Promise<Ride> {
  const queryNewestRides = async () => (await queryPaginatedCurrentUserRides({ page: 1, t })).rides;
  return sendOnce({
    name: `ride ${getDraft(rideType)?.updatedAt}`,
    noteBefore: async () => Math.max(0, ...(await queryNewestRides()).map(({ id }) => id)),
    send: () => {
      applicationStore.getState().notePublishRideDraft(rideType, { sentSteps: values });
      return createRide({ ride: transformRideStepsValuesToRide(values, rideType), t });
    },
    findResult: async (latestId) => {
      const sentRide = transformRideStepsValuesToRide(getDraft(rideType)?.sentSteps ?? {}, rideType);
      const rides = await queryNewestRides();
      return rides.find(
        (ride) => ride.id > latestId && ride.state !== 'removed' && isSameRide(ride, sentRide),
      );
    },
  });
}

async function createRide({ ride, t }: { ride: NewRide } & WithTranslation): Promise<Ride> {
  // The wizard may have been left open for days.
  if (hasPassed({ start: ride.from_pickup_date ?? '', end: ride.to_pickup_date ?? '' })) {
    const message = t('dateMustBeInFuture', { ns: 'form' });
    throw new RefusedRequestError(message, 422, { pickupDatesRange: [message] });
  }
  log('createRide', 'Creating ride...');
  const send = (content: NewRide) => apiClient.endpoints.rides.createRide({ ride: content });
  let response = await send(ride);
  // A saved address may have been deleted since it was chosen. The ride has all its parts.
  if (response.status === 404)
    response = await send({ ...ride, from_delivery_point_id: undefined, to_delivery_point_id: undefined });
  const newRide = unwrap(response, t);
  log('createRide', 'Ride: ', newRide.id, ' created successfully.');
  return newRide;
}

const SAME = ['environment', 'price', 'from_lat', 'from_lng', 'to_lat', 'to_lng'] as const;

/** The server names a move itself. */
function isSameRide(ride: Ride, sent: NewRide): boolean {
  return (
    SAME.every((name) => ride[name] === sent[name]) &&
    (sent.title === undefined || sent.title.trim() === ride.title.trim()) &&
    (sent.volume == null || sent.volume === ride.volume)
  );
}

/** Photos are known by their names: their addresses change with each start of the app. */
function isSameContent(first: RideStepsValues | undefined, second: RideStepsValues): boolean {
  const describe = (values: RideStepsValues | undefined): unknown =>
    JSON.parse(
      JSON.stringify(values ?? {}, (name, value: unknown) =>
        name === 'uri' || name === 'file' ? undefined : value,
      ),
    );
  return isDeepEqual(describe(first), describe(second));
}
