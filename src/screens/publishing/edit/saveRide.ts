import { apiClient } from '@/api/apiClient';
import { isRefusal } from '@/api/getErrorFromResponse';
import type { Ride } from '@/api/records/ride';
import { unwrap } from '@/api/unwrap';
import { sendOnce } from '@/api/sendOnce';
import { prepareImageForUpload } from '@/components/pickers/prepareImageForUpload';
import { log } from '@/core/log';
import { followSections } from '@/forms/followRecord';
import { isDeepEqual } from '@/forms/isDeepEqual';
import type { WithTranslation } from '@/i18n/types';
import { keptPhotos } from '@/platform/kept-photos';
import { queryRide } from '@/queries/useRide';
import type { RideStepsValues } from '../stepsValues';
import { getRideUpdate, isUpToDate } from './getRideUpdate';
import {
  getPhotoChanges,
  getPhotoName,
  getStoredObjects,
  getStoredPhotos,
  type PhotoChange,
} from './photoChanges';
import { transformRideToRideStepsValues } from './transformRideToRideStepsValues';

const { rides } = apiClient.endpoints;

/**
 * What the server already has of an edited ride. The next try to save the ride continues from here, whichever step it
 * starts from.
 */
export interface SavedRide {
  /** The ride in the server's last answer. */
  ride: Ride;
  /** The ids of uploaded photos, by file name. */
  photoIds: Partial<Record<string, number>>;
  /**
   * The last photo that was sent or removed. The server may have carried out this change although its answer was lost.
   */
  sentPhoto?: PhotoChange;
  /** The ride when the edit was opened, and when it was first saved. What differs was changed by another device. */
  versions?: { opened: Ride; newest: Ride };
}

interface Edit extends WithTranslation {
  /** What the server already has of the ride, updated after each request. */
  saved: SavedRide;
  values: RideStepsValues;
}

/** Saves the values of the steps: first the description, then the removed photos, then the new ones. */
export async function saveRide({
  saved,
  values: editedValues,
  keepObjects,
  t,
}: Edit & {
  /** Called with the objects once the server has given ids to the new ones. */
  keepObjects?: (content: NonNullable<RideStepsValues['package']>) => void;
}): Promise<void> {
  const opened = saved.ride;
  if (!saved.versions || saved.sentPhoto) await refetchRide({ saved, t });
  saved.versions ??= { opened, newest: saved.ride };
  const values = followSections({
    typed: editedValues,
    shown: transformRideToRideStepsValues(saved.versions.opened),
    record: transformRideToRideStepsValues(saved.versions.newest),
  });
  const namedValues = await saveDescription({ saved, values, t });
  if (namedValues.package) keepObjects?.(namedValues.package);
  const findChanges = () => getPhotoChanges(saved.ride, namedValues, saved.photoIds);

  let failure: Error | undefined;
  for (const change of findChanges()) {
    saved.sentPhoto = change;
    const error = await changePhoto({ rideId: saved.ride.id, change, t }).then(
      () => undefined,
      (reason: Error) => reason,
    );
    // Refetch the ride to see which photos the server has. If that fails, stop: sending more could duplicate photos.
    if (!isRefusal(error)) await refetchRide({ saved, t });
    saved.sentPhoto = undefined;
    // Send the other photos before the failure is reported.
    if (error && findChanges().some((missing) => isDeepEqual(missing, change))) failure ??= error;
  }
  if (failure) throw failure;
}

async function saveDescription({ saved, values, t }: Edit): Promise<RideStepsValues> {
  const ride = await sendOnce({
    name: `edit ${saved.ride.id}`,
    send: async () => {
      if (isUpToDate(saved.ride, values)) return saved.ride;
      log('updateRide', 'Updating ride: ', saved.ride.id, '...');
      const updatedRide = unwrap(await rides.updateRide(getRideUpdate(saved.ride, values)), t);
      log('updateRide', 'Ride ', updatedRide.id, ' updated.');
      return updatedRide;
    },
    findResult: async () => {
      await refetchRide({ saved, t });
      return isUpToDate(saved.ride, values) ? saved.ride : undefined;
    },
  });
  noteRide(saved, ride);
  return nameNewObjects(values, ride);
}

async function refetchRide({ saved, t }: Pick<Edit, 'saved' | 't'>): Promise<void> {
  noteRide(saved, await queryRide({ rideId: saved.ride.id, t }));
}

function noteRide(saved: SavedRide, ride: Ride): void {
  const { image, objectId } = saved.sentPhoto ?? {};
  if (image) {
    const knownIds = getStoredPhotos(saved.ride, objectId).map(({ id }) => id);
    const newPhoto = getStoredPhotos(ride, objectId).find(({ id }) => !knownIds.includes(id));
    if (newPhoto) saved.photoIds[getPhotoName(image)] = newPhoto.id;
  }
  saved.ride = ride;
  saved.sentPhoto = undefined;
}

async function changePhoto({
  rideId,
  change: { objectId, removedId, image },
  t,
}: { rideId: number; change: PhotoChange } & WithTranslation): Promise<void> {
  const send = async () => {
    if (image) {
      const copy = await keptPhotos.find(image);
      // Skip a photo whose file can no longer be read: its step has already removed it and shown a message.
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

/**
 * Takes the ids of new objects from the server's answer, which lists all objects in the order in which they were
 * sent.
 */
function nameNewObjects(values: RideStepsValues, ride: Ride): RideStepsValues {
  if (!values.package) return values;
  const objects = values.package.objects.map((object, index) => ({
    ...object,
    id: object.id ?? getStoredObjects(ride)[index]?.id,
  }));
  return { ...values, package: { ...values.package, objects } };
}
