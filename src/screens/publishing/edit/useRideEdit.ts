import { ErrorMonitoring } from '@/core/errorMonitoring';
import { PublishRideStep } from '@/core/store/publishingSlice';
import { useTranslation } from '@/i18n/useTranslation';
import { QUERIES_MANIPULATORS } from '@/queries/editors/manipulators';
import { QUERIES_INVALIDATORS } from '@/queries/invalidators';
import { queryRide } from '@/queries/useRide';
import { useState } from 'react';
import type { SavingOutcome } from '../outcome/useRidePublish';
import type { RideStepsValues } from '../stepsValues';
import { useEditRideStack } from './EditRideStackContext';
import { saveRide } from './saveRide';

/** Saves an edited ride. `rideId` or `error` is set once that has ended. */
export function useRideEdit() {
  const { t } = useTranslation('rides');
  const { ride, saved, setStepValues } = useEditRideStack();
  const [outcome, setOutcome] = useState<SavingOutcome>({});

  const showEverywhere = async () => {
    const editedRide = await queryRide({ rideId: ride.id, t });
    await QUERIES_MANIPULATORS.rides.handleRideChange({ rideId: ride.id, ride: editedRide, kind: 'replace' });
  };

  const edit = async (values: RideStepsValues) => {
    setOutcome({});
    try {
      await saveRide({
        saved,
        values,
        keepObjects: (content) => setStepValues(PublishRideStep.Package, content),
        t,
      });
      await showEverywhere().catch(ErrorMonitoring.exception);
      setOutcome({ rideId: ride.id });
    } catch (error) {
      setOutcome({ error: error as Error });
      throw error;
    }
  };
  const editAndReload = (values: RideStepsValues) =>
    edit(values).finally(() => void QUERIES_INVALIDATORS.rides.invalidateRide({ rideId: ride.id }));

  return { ...outcome, edit: editAndReload };
}
