import { apiClient } from '@/api/apiClient';
import { isRefusal } from '@/api/getErrorFromResponse';
import type { NewRide } from '@/api/records/newRide';
import type { Ride } from '@/api/records/ride';
import { unwrap } from '@/api/unwrap';
import { useLostPhotosToast } from '@/components/pickers/useLostPhotosToast';
import { Analytics, AnalyticsEventType } from '@/core/analytics';
import { applicationStore } from '@/core/applicationStore';
import { ErrorMonitoring } from '@/core/errorMonitoring';
import { log } from '@/core/log';
import type { PublishRideType } from '@/core/store/publishingSlice';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { QUERIES_MANIPULATORS } from '@/queries/editors/manipulators';
import { queryPaginatedCurrentUserRides } from '@/queries/paged/useInfiniteCurrentUserRides';
import { useState } from 'react';
import { findPhotos } from '../drafts';
import { transformRideStepsValuesToRide } from '../payload/transformRideStepsValuesToRide';
import { getRideCreationSuccessValues } from '../rideCreation';
import type { RideStepsValues } from '../stepsValues';

export async function createRide({ ride, t }: { ride: NewRide } & WithTranslation): Promise<Ride> {
  log('createRide', 'Creating ride...');
  const newRide = unwrap(await apiClient.endpoints.rides.createRide({ ride }), t);
  log('createRide', 'Ride: ', newRide.id, ' created successfully.');
  return newRide;
}

/** What tells a ride from the sender's others. */
const SAME = ['environment', 'price', 'from_lat', 'from_lng', 'to_lat', 'to_lng'] as const;
/** Between the clocks of the device and of the server. */
const CLOCK_TOLERANCE = 300_000;

/** A ride that the server has taken although its answer was lost. */
async function findRide({
  ride,
  since,
  t,
}: { ride: NewRide; since: number } & WithTranslation): Promise<Ride | undefined> {
  const { rides } = await queryPaginatedCurrentUserRides({ page: 1, t });
  return rides.find(
    (other) =>
      Date.parse(other.created_at) > since - CLOCK_TOLERANCE &&
      SAME.every((name) => other[name] === ride[name]),
  );
}

interface Publication extends WithTranslation {
  stepsValues: RideStepsValues;
  rideType: PublishRideType;
  /** When the same ride went out and was never answered. */
  since?: number;
}

async function publishRide({ stepsValues, rideType, since, t }: Publication) {
  const { values, lostPhotos } = await findPhotos(stepsValues);
  const newRide = transformRideStepsValuesToRide(values, rideType);
  const knownRide = since && (await findRide({ ride: newRide, since, t }));
  return { ride: knownRide || (await createRide({ ride: newRide, t })), hasLostPhotos: lostPhotos > 0 };
}

export interface SavingOutcome {
  /** Once everything is done. */
  rideId?: number;
  error?: Error;
}

/** Publishes what the wizard holds, and tells how far that has come. */
export function useRidePublish(rideType: PublishRideType) {
  const { t } = useTranslation('rides');
  const tellLostPhotos = useLostPhotosToast();
  const [outcome, setOutcome] = useState<SavingOutcome>({});
  /** When a ride went out that was never answered. */
  const [unansweredSince, setUnansweredSince] = useState<number>();

  const finish = async (ride: Ride, hasLostPhotos: boolean) => {
    if (ride.photo_attachment_error || hasLostPhotos) tellLostPhotos();
    await QUERIES_MANIPULATORS.rides.handleRideChange({ ride, rideId: ride.id, kind: 'add' });
    applicationStore.getState().markPublishRideDraftAsPublished(rideType);
    await Analytics.logEvent(AnalyticsEventType.RideCreationSuccess, getRideCreationSuccessValues(ride));
  };

  const fail = (error: Error, start: number) => {
    setUnansweredSince(isRefusal(error) ? undefined : start);
    setOutcome({ error });
  };

  const publish = async (stepsValues: RideStepsValues) => {
    setOutcome({});
    const start = unansweredSince ?? Date.now();
    try {
      const { ride, hasLostPhotos } = await publishRide({ stepsValues, rideType, since: unansweredSince, t });
      // The ride is there, whatever becomes of what the device shows of it.
      await finish(ride, hasLostPhotos).catch(ErrorMonitoring.exception);
      setOutcome({ rideId: ride.id });
    } catch (error) {
      fail(error as Error, start);
      throw error;
    }
  };

  return { ...outcome, publish };
}
