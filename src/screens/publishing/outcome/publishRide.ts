import { apiClient } from '@/api/apiClient';
import { RefusedRequestError } from '@/api/getErrorFromResponse';
import type { RideState } from '@/api/enumerations/rides';
import type { NewRide } from '@/api/records/newRide';
import type { Ride } from '@/api/records/ride';
import { unwrap } from '@/api/unwrap';
import { sendOnce } from '@/api/sendOnce';
import { hasPassed } from '@/components/calendar/datesRange';
import { applicationStore, noteUser } from '@/core/applicationStore';
import { log } from '@/core/log';
import type { PublishRideType } from '@/core/store/publishingSlice';
import { isDeepEqual } from '@/forms/isDeepEqual';
import type { WithTranslation } from '@/i18n/types';
import { queryPaginatedCurrentUserRides } from '@/queries/paged/useInfiniteCurrentUserRides';
import { queryRide } from '@/queries/useRide';
import { deleteRide } from '../../rides/changes/deleteRide';
import { republishRide } from '../../rides/changes/republishRide';
import { allows } from '../../rides/states/ridePermissions';
import { findPhotos, getDraft } from '../drafts';
import { saveRide } from '../edit/saveRide';
import { getRideEnvironmentFromKind } from '../kinds';
import { transformRideStepsValuesToRide } from '../payload/transformRideStepsValuesToRide';
import type { RideStepsValues } from '../stepsValues';

interface Publication extends WithTranslation {
  rideType: PublishRideType;
}

/**
 * Publishes the draft. The draft remembers the ride that an earlier try has created, even after a restart of the app:
 * the next try changes that ride and creates no second one.
 */
export async function publishRide({
  rideType,
  t,
}: Publication): Promise<{ ride: Ride; hasLostPhotos: boolean }> {
  const { values, lostPhotos } = await findPhotos(getDraft(rideType)?.steps ?? {});
  const hasLostPhotos = lostPhotos > 0;
  requireFutureDays({ values, t });

  const earlierRide = await findEarlierRide({ rideType, t });
  const ride = earlierRide ?? (await createRideOnce({ rideType, values, t }));
  const isNewest = !earlierRide && isSameContent(getDraft(rideType)?.sentSteps, values);
  if (isNewest && !allows(ride, 'republish')) return { ride, hasLostPhotos };

  // Update the ride that an earlier try has created: the draft or the ride's state has changed since.
  applicationStore.getState().notePublishRideDraft(rideType, { rideId: ride.id });
  if (ride.environment !== getRideEnvironmentFromKind(values.kind?.kind)) {
    // The kind of a published ride cannot change: replace the ride.
    await deleteRide(ride, t);
    return publishRide({ rideType, t });
  }
  const saved = { ride, photoIds: {} };
  await saveRide({ saved, values, t });
  // Saving a ride does not put it online: publish it again.
  if (allows(saved.ride, 'republish')) {
    await republishRide({ ride: saved.ride, range: null, t });
    saved.ride = await queryRide({ rideId: ride.id, t });
  }
  return { ride: saved.ride, hasLostPhotos };
}

/** Checks the days of the pick-up once more: the wizard may have been left open for days. */
function requireFutureDays({ values, t }: { values: RideStepsValues } & WithTranslation): void {
  const { pickupDatesRange } =
    (values.kind?.kind === 'relocation' ? values.relocationRoute : values.route) ?? {};
  if (!hasPassed(pickupDatesRange)) return;
  const message = t('dateMustBeInFuture', { ns: 'form' });
  throw new RefusedRequestError(message, 422, { pickupDatesRange: [message] });
}

/** A ride in one of these states no longer belongs to the draft: publishing the draft again creates another ride. */
const FINAL_STATES: RideState[] = ['waiting_for_payment', 'in_progress', 'completed', 'removed'];

async function findEarlierRide({ rideType, t }: Publication): Promise<Ride | undefined> {
  const rideId = getDraft(rideType)?.rideId;
  if (rideId === undefined) return undefined;
  try {
    const ride = await queryRide({ rideId, t });
    return FINAL_STATES.includes(ride.state) ? undefined : ride;
  } catch (error) {
    // Only a 404 proves that the ride is gone. After any other error, publishing the draft could make a second ride.
    if (error instanceof RefusedRequestError && error.status === 404) return undefined;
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
    send: async () => {
      const hasLeft = noteUser();
      applicationStore.getState().notePublishRideDraft(rideType, { sentSteps: values });
      const ride = await createRide({ ride: transformRideStepsValuesToRide(values, rideType), t });
      // After a sign-out, the ride's id can no longer be stored with the draft. Treat the answer as lost: the next try
      // of the same user finds the ride.
      if (hasLeft()) throw new Error('The user has signed out.');
      return ride;
    },
    findResult: async (latestId) => {
      const sentRide = transformRideStepsValuesToRide(getDraft(rideType)?.sentSteps ?? {}, rideType);
      const rides = await queryNewestRides();
      return rides.find(
        (ride) => ride.id > latestId && !FINAL_STATES.includes(ride.state) && isSameRide(ride, sentRide),
      );
    },
  });
}

async function createRide({ ride, t }: { ride: NewRide } & WithTranslation): Promise<Ride> {
  log('createRide', 'Creating ride...');
  const send = (content: NewRide) => apiClient.endpoints.rides.createRide({ ride: content });
  let response = await send(ride);
  // The saved address may have been deleted since it was chosen. Send the ride without its id: the ride has the whole
  // address.
  if (response.status === 404)
    response = await send({ ...ride, from_delivery_point_id: undefined, to_delivery_point_id: undefined });
  const newRide = unwrap(response, t);
  log('createRide', 'Ride: ', newRide.id, ' created successfully.');
  return newRide;
}

const SAME = ['environment', 'price', 'from_lat', 'from_lng', 'to_lat', 'to_lng'] as const;

/** Whether the ride is the one that was sent. Moves are sent without a title, which the server writes. */
function isSameRide(ride: Ride, sent: NewRide): boolean {
  return (
    SAME.every((name) => ride[name] === sent[name]) &&
    (sent.title === undefined || sent.title.trim() === ride.title.trim()) &&
    (sent.volume == null || sent.volume === ride.volume)
  );
}

/** Ignores the `uri` of photos, which changes when the app restarts. Their file names stay. */
function isSameContent(first: RideStepsValues | undefined, second: RideStepsValues): boolean {
  const describe = (values: RideStepsValues | undefined): unknown =>
    JSON.parse(
      JSON.stringify(values ?? {}, (name, value: unknown) =>
        name === 'uri' || name === 'file' ? undefined : value,
      ),
    );
  return isDeepEqual(describe(first), describe(second));
}
