import type { Ride } from '@/api/records/ride';
import type { PickedImage } from '@/platform/picked-images/types';
import type { RidePhotoValue, RideStepsValues } from '../stepsValues';

/** A photo of an object, or of the whole ride where none is named. */
export type PhotoChange = { objectId?: number } & (
  { removedId: number; image?: undefined } | { image: PickedImage; removedId?: undefined }
);

/** What the server has yet to learn about photos. Those of an object that was taken out go with it. */
export function getPhotoChanges(ride: Ride, values: RideStepsValues): PhotoChange[] {
  const { package: content, relocationValidation } = values;
  const objects = content?.objects ?? [];
  const ofObjects = objects.flatMap(({ id, images }) => {
    const stored = ride.ride_objects_attributes.find((object) => object.id === id)?.photos;
    return compare(stored, images).map((change) => ({ ...change, objectId: id }));
  });
  return relocationValidation
    ? [...ofObjects, ...compare(ride.photos, relocationValidation.images)]
    : ofObjects;
}

function compare(stored: Ride['photos'] = [], images: RidePhotoValue[] | null | undefined): PhotoChange[] {
  const kept = (images ?? []).flatMap((image) => ('id' in image ? image.id : []));
  const removed = stored.filter(({ id }) => !kept.includes(id)).map(({ id }) => ({ removedId: id }));
  const added = (images ?? []).flatMap((image) => ('id' in image ? [] : { image }));
  return [...removed, ...added];
}
