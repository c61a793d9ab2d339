import { apiClient } from '@/api/apiClient';
import { isRefusal } from '@/api/getErrorFromResponse';
import type { Ride } from '@/api/records/ride';
import { unwrap } from '@/api/unwrap';
import { sendOnce } from '@/api/sendOnce';
import { prepareImageForUpload } from '@/components/pickers/prepareImageForUpload';
import { log } from '@/core/log';
import { isDeepEqual } from '@/forms/isDeepEqual';
import type { WithTranslation } from '@/i18n/types';
import { keptPhotos } from '@/platform/kept-photos';
import { queryRide } from '@/queries/useRide';
import type { RideStepsValues } from '../stepsValues';
import { getRideUpdate, isUpToDate } from './getRideUpdate';
import { keepChangesElsewhere } from './keepChangesElsewhere';
import { getPhotoChanges, getPhotoName, getStoredPhotos, type PhotoChange } from './photoChanges';
import { transformRideToRideStepsValues } from './transformRideToRideStepsValues';

const { rides } = apiClient.endpoints;

/** What the server has of a ride that is being changed: each try goes on from here, whichever step it comes from. */
export interface SavedRide {
  /** As the server told last. */
  ride: Ride;
  /** The ids of photos that have arrived, by their names. */
  photoIds: Partial<Record<string, number>>;
  /** Went out last, and may be there although nobody has said so. */
  sentPhoto?: PhotoChange;
  /** The ride when the edit was opened, and when it was first saved: another device may have changed it in between. */
  versions?: { opened: Ride; newest: Ride };
}

interface Edit extends WithTranslation {
  /** Is kept up to date on the way. */
  saved: SavedRide;
  values: RideStepsValues;
}

/** Makes the server's ride what the steps hold: its description, then the photos that went, then the new ones. */
export async function saveRide({
  saved,
  values: editedValues,
  keepObjects,
  t,
}: Edit & {
  /** Takes the objects with the ids that the server has given to new ones. */
  keepObjects?: (content: NonNullable<RideStepsValues['package']>) => void;
}): Promise<void> {
  const opened = saved.ride;
  if (!saved.versions || saved.sentPhoto) await readAnew({ saved, t });
  saved.versions ??= { opened, newest: saved.ride };
  const values = keepChangesElsewhere({
    edited: editedValues,
    opened: transformRideToRideStepsValues(saved.versions.opened),
    newest: transformRideToRideStepsValues(saved.versions.newest),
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
    // Only the ride tells what has arrived. Where nobody tells, nothing more is sent.
    if (!isRefusal(error)) await readAnew({ saved, t });
    saved.sentPhoto = undefined;
    // The others may arrive all the same.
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
      await readAnew({ saved, t });
      return isUpToDate(saved.ride, values) ? saved.ride : undefined;
    },
  });
  learn(saved, ride);
  return nameNewObjects(values, ride);
}

async function readAnew({ saved, t }: Pick<Edit, 'saved' | 't'>): Promise<void> {
  learn(saved, await queryRide({ rideId: saved.ride.id, t }));
}

function learn(saved: SavedRide, ride: Ride): void {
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

/** The server lists the objects in the order in which they were sent. */
function nameNewObjects(values: RideStepsValues, ride: Ride): RideStepsValues {
  if (!values.package) return values;
  const objects = values.package.objects.map((object, index) => ({
    ...object,
    id: object.id ?? ride.ride_objects_attributes[index]?.id,
  }));
  return { ...values, package: { ...values.package, objects } };
}
