import { apiClient } from '@/api/apiClient';
import type { RideUpdate } from '@/api/records/newRide';
import type { Ride } from '@/api/records/ride';
import { unwrap } from '@/api/unwrap';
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
  const updatedRide = unwrap(await rides.updateRide(ride), t);
  log('updateRide', 'Ride ', ride.id, ' updated.');
  return updatedRide;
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
  if (response) unwrap<unknown>(response, t);
}

interface Progress {
  ride: Ride;
  values: RideStepsValues;
  isUpdated: boolean;
  /** Those that have been added or removed. */
  photos: (number | string)[];
}

interface Edit extends WithTranslation {
  /** As it was when the editing began. */
  ride: Ride;
  values: RideStepsValues;
  /** Is kept up to date on the way. */
  progress: Progress;
  /** Takes the objects with the ids that the server has given to new ones. */
  setObjects: (content: NonNullable<RideStepsValues['package']>) => void;
}

async function saveRide({ ride, values, progress, setObjects, t }: Edit): Promise<void> {
  let latestValues = values;
  if (!progress.isUpdated || !isDeepEqual(progress.values, values)) {
    const update = getRideUpdate({ ride: progress.ride, before: progress.values, after: values });
    progress.ride = await updateRide({ ride: update, t });
    latestValues = nameNewObjects(values, progress.ride);
    Object.assign(progress, { values: latestValues, isUpdated: true });
    if (latestValues.package) setObjects(latestValues.package);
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
}

/** Saves an edited ride: its description, then the photos that went, then the new ones. */
export function useRideEdit() {
  const { t } = useTranslation('rides');
  const { ride, setStepValues } = useEditRideStack();
  const [outcome, setOutcome] = useState<SavingOutcome>({});
  /** What the server has already: a second try does only what is missing. */
  const [saved, setSaved] = useState<Progress>(() => ({
    ride,
    values: transformRideToRideStepsValues(ride),
    isUpdated: false,
    photos: [],
  }));

  const save = (values: RideStepsValues) => {
    const progress = { ...saved, photos: [...saved.photos] };
    const setObjects = (content: NonNullable<RideStepsValues['package']>) =>
      setStepValues(PublishRideStep.Package, content);
    return saveRide({ ride, values, progress, setObjects, t }).finally(() => setSaved(progress));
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
    }
  };
  const editAndReload = (values: RideStepsValues) =>
    edit(values).finally(() => void QUERIES_INVALIDATORS.rides.invalidateRide({ rideId: ride.id }));

  return { ...outcome, edit: editAndReload };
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
