import type { Ride } from '@/api/records/ride';
import { useLostPhotosToast } from '@/components/pickers/useLostPhotosToast';
import { Analytics, AnalyticsEventType } from '@/core/analytics';
import { applicationStore } from '@/core/applicationStore';
import { ErrorMonitoring } from '@/core/errorMonitoring';
import type { PublishRideType } from '@/core/store/publishingSlice';
import { useTranslation } from '@/i18n/useTranslation';
import { QUERIES_MANIPULATORS } from '@/queries/editors/manipulators';
import { useState } from 'react';
import { getRideCreationSuccessValues } from '../rideCreation';
import { publishRide } from './publishRide';

export interface SavingOutcome {
  /** The id of the ride, once it is saved. */
  rideId?: number;
  error?: Error;
}

/** Publishes the draft. `rideId` or `error` is set once that has ended. */
export function useRidePublish(rideType: PublishRideType) {
  const { t } = useTranslation('rides');
  const showLostPhotosToast = useLostPhotosToast();
  const [outcome, setOutcome] = useState<SavingOutcome>({});

  const finish = async (ride: Ride) => {
    await QUERIES_MANIPULATORS.rides.handleRideChange({ ride, rideId: ride.id, kind: 'add' });
    await Analytics.logEvent(AnalyticsEventType.RideCreationSuccess, getRideCreationSuccessValues(ride));
  };

  const publish = async () => {
    setOutcome({});
    try {
      const { ride, hasLostPhotos } = await publishRide({ rideType, t });
      applicationStore.getState().markPublishRideDraftAsPublished(rideType);
      if (ride.photo_attachment_error || hasLostPhotos) showLostPhotosToast();
      // The ride is online: a failure to update the caches must not read as a failure to publish.
      await finish(ride).catch(ErrorMonitoring.exception);
      setOutcome({ rideId: ride.id });
    } catch (error) {
      setOutcome({ error: error as Error });
      throw error;
    }
  };

  return { ...outcome, publish };
}
