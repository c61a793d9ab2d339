import type { Ride } from '@/api/records/ride';
import type { PickedImage } from '@/platform/picked-images';
import type { RidePhotoValue, RideStepsValues } from '../stepsValues';

/** A photo to upload or to remove. Without an `objectId`, it belongs to the ride itself. */
export type PhotoChange = { objectId?: number } & (
  { removedId: number; image?: undefined } | { image: PickedImage; removedId?: undefined }
);

/** Identifies a new photo by its file name, since its `uri` changes when the app restarts. */
export const getPhotoName = ({ fileName, uri }: PickedImage): string => fileName ?? uri;

export const getStoredObjects = (ride: Ride) => ride.ride_objects_attributes ?? [];

export function getStoredPhotos(ride: Ride, objectId: number | undefined): Ride['photos'] {
  if (objectId === undefined) return ride.photos ?? [];
  return getStoredObjects(ride).find(({ id }) => id === objectId)?.photos ?? [];
}

/** Lists the photos to remove and to upload. The photos of a removed object are deleted with it. */
export function getPhotoChanges(
  ride: Ride,
  { kind, package: content, relocationValidation }: RideStepsValues,
  /** The ids of photos that are uploaded already, by file name. */
  photoIds: Partial<Record<string, number>> = {},
): PhotoChange[] {
  const compare = (images: RidePhotoValue[] | null | undefined, objectId?: number): PhotoChange[] => {
    const storedIds = getStoredPhotos(ride, objectId).map(({ id }) => id);
    const shown = (images ?? []).map((image) => {
      const id = 'id' in image ? image.id : photoIds[getPhotoName(image)];
      return { image, id, isStored: id !== undefined && storedIds.includes(id) };
    });
    const place = objectId === undefined ? {} : { objectId };
    const removedIds = storedIds.filter((storedId) => !shown.some(({ id }) => id === storedId));
    return [
      ...removedIds.map((removedId) => ({ ...place, removedId })),
      ...shown.flatMap(({ image, isStored }) => (isStored || 'id' in image ? [] : { ...place, image })),
    ];
  };

  // Leave out new objects without an id, to which no photo can be uploaded: they get one when the description is saved.
  const objects = content?.objects.filter(({ id }) => id !== undefined) ?? [];
  return [
    ...objects.flatMap(({ id, images }) => compare(images, id)),
    // The draft of an objects ride may still have the photos of a move.
    ...(kind?.kind === 'relocation' ? compare(relocationValidation?.images) : []),
  ];
}
