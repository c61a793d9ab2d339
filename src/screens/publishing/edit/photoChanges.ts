import type { Ride } from '@/api/records/ride';
import type { PickedImage } from '@/platform/picked-images';
import type { RidePhotoValue, RideStepsValues } from '../stepsValues';

/** A photo of an object, or of the whole ride where none is named. */
export type PhotoChange = { objectId?: number } & (
  { removedId: number; image?: undefined } | { image: PickedImage; removedId?: undefined }
);

/** Stays the same, unlike its address. */
export const getPhotoName = ({ fileName, uri }: PickedImage): string => fileName ?? uri;

export function getStoredPhotos(ride: Ride, objectId: number | undefined): Ride['photos'] {
  if (objectId === undefined) return ride.photos ?? [];
  return ride.ride_objects_attributes.find(({ id }) => id === objectId)?.photos ?? [];
}

/** What the server has yet to learn about photos. Those of an object that was taken out go with it. */
export function getPhotoChanges(
  ride: Ride,
  { package: content, relocationValidation }: RideStepsValues,
  /** Of new photos that have arrived already, by their names. */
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

  // The server has given an id to every object before it takes their photos.
  const objects = content?.objects.filter(({ id }) => id !== undefined) ?? [];
  return [
    ...objects.flatMap(({ id, images }) => compare(images, id)),
    ...(relocationValidation ? compare(relocationValidation.images) : []),
  ];
}
