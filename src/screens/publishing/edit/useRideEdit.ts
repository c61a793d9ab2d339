import { apiClient } from '@/api/apiClient';
import { getErrorFromResponse } from '@/api/getErrorFromResponse';
import type { RideUpdate } from '@/api/records/newRide';
import type { Ride } from '@/api/records/ride';
import { prepareImageForUpload } from '@/components/pickers/prepareImageForUpload';
import { ErrorMonitoring } from '@/core/errorMonitoring';
import { log } from '@/core/log';
import { PublishRideStep } from '@/core/store/publishingSlice';
import { isDeepEqual } from '@/forms/isDeepEqual';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { keptPhotos } from '@/platform/kept-photos';
import { QUERIES_MANIPULATORS } from '@/queries/editors/manipulators';
import { QUERIES_INVALIDATORS } from '@/queries/invalidators';
import { queryRide } from '@/queries/useRide';
import { useState } from 'react';
import type { SavingOutcome } from '../outcome/useRidePublish';
import type { RideStepsValues } from '../stepsValues';
import { useEditRideStack } from './EditRideStackContext';
import { getRideUpdate } from './getRideUpdate';
import { getPhotoChanges, type PhotoChange } from './photoChanges';
import { transformRideToRideStepsValues } from './transformRideToRideStepsValues';

const { rides } = apiClient.endpoints;

async function updateRide({ ride, t }: { ride: RideUpdate } & WithTranslation): Promise<Ride> {
  log('updateRide', 'Updating ride: ', ride.id, '...');
  const response = await rides.updateRide(ride);
  if (!response.ok) throw getErrorFromResponse(response, t);
  log('updateRide', 'Ride ', ride.id, ' updated.');
  return response.data;
}

async function changePhoto({
  rideId,
  change: { objectId, removedId, image },
  t,
}: { rideId: number; change: PhotoChange } & WithTranslation): Promise<void> {
  const send = async () => {
    if (image) {
      const copy = await keptPhotos.find(image);
      // It shows no more in its step, and was told to be unreadable.
      if (!copy) return undefined;
      const upload = { rideId, image: prepareImageForUpload(copy) };
      return objectId === undefined
        ? rides.uploadImage(upload)
        : rides.uploadObjectImage({ ...upload, objectId });
    }
    const removal = { rideId, imageId: removedId! };
    return objectId === undefined
      ? rides.deleteImage(removal)
      : rides.deleteObjectImage({ ...removal, objectId });
  };
  const response = await send();
  if (response && !response.ok) throw getErrorFromResponse(response, t);
}

/** Saves an edited ride: its description, then the photos that went, then the new ones. */
export function useRideEdit() {
  const { t } = useTranslation('rides');
  const { ride, setStepValues } = useEditRideStack();
  const [outcome, setOutcome] = useState<SavingOutcome>({});
  /** What the server has already: a second try does only what is missing. */
  const [saved, setSaved] = useState(() => ({
    ride,
    values: transformRideToRideStepsValues(ride),
    isUpdated: false,
    photos: [] as (number | string)[],
  }));

  const save = async (values: RideStepsValues) => {
    const progress = { ...saved, photos: [...saved.photos] };
    let latestValues = values;
    try {
      if (!progress.isUpdated || !isDeepEqual(progress.values, values)) {
        const update = getRideUpdate({ ride: progress.ride, before: progress.values, after: values });
        progress.ride = await updateRide({ ride: update, t });
        latestValues = nameNewObjects(values, progress.ride);
        Object.assign(progress, { values: latestValues, isUpdated: true });
        if (latestValues.package) setStepValues(PublishRideStep.Package, latestValues.package);
      }

      let failure: unknown;
      for (const change of getPhotoChanges(ride, latestValues)) {
        const photo = change.image ? change.image.uri : change.removedId;
        if (progress.photos.includes(photo)) continue;
        try {
          await changePhoto({ rideId: ride.id, change, t });
          progress.photos.push(photo);
        } catch (error) {
          // The others may arrive all the same.
          failure ??= error;
        }
      }
      if (failure) throw failure;
    } finally {
      setSaved(progress);
    }
  };

  const showEverywhere = async () => {
    const editedRide = await queryRide({ rideId: ride.id, t });
    await QUERIES_MANIPULATORS.rides.handleRideChange({ rideId: ride.id, ride: editedRide, kind: 'replace' });
  };

  const edit = async (values: RideStepsValues) => {
    setOutcome({});
    try {
      await save(values);
      await showEverywhere().catch(ErrorMonitoring.exception);
      setOutcome({ rideId: ride.id });
    } catch (error) {
      setOutcome({ error: error as Error });
      throw error;
    } finally {
      void QUERIES_INVALIDATORS.rides.invalidateRide({ rideId: ride.id });
    }
  };

  return { ...outcome, edit };
}

/** The server lists the objects in the order in which they were sent. */
function nameNewObjects(values: RideStepsValues, ride: Ride): RideStepsValues {
  if (!values.package) return values;
  const objects = values.package.objects.map((object, index) => ({
    ...object,
    id: object.id ?? ride.ride_objects_attributes[index]?.id,
  }));
  return { ...values, package: { ...values.package, objects } };
}
