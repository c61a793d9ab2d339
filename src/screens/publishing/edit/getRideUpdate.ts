import type { NewRide, RideUpdate } from '@/api/records/newRide';
import type { Ride } from '@/api/records/ride';
import type { NewRideObject } from '@/api/records/rideObject';
import { isDeepEqual } from '@/forms/isDeepEqual';
import { allows } from '../../rides/states/ridePermissions';
import { transformRideStepsValuesToRide } from '../payload/transformRideStepsValuesToRide';
import type { RideStepsValues } from '../stepsValues';
import { getStoredObjects } from './photoChanges';
import { transformRideToRideStepsValues } from './transformRideToRideStepsValues';

/** The request that saves an edited ride. Photos have requests of their own. */
export function getRideUpdate(ride: Ride, values: RideStepsValues): RideUpdate {
  const before = toNewRide(transformRideToRideStepsValues(ride));
  const after = toNewRide(values);
  const hasChanged = (name: keyof NewRide) => !isDeepEqual(before[name], after[name]);
  const isUnchanged = (name: string) => name in after && !hasChanged(name as keyof NewRide);
  const hasMoved = (end: 'from' | 'to') =>
    hasChanged(`${end}_lat`) || hasChanged(`${end}_lng`) || hasChanged(`${end}_address`);

  return {
    id: ride.id,
    ...after,
    // Send unchanged members as they are stored: the steps hold less of them than the server.
    ...Object.fromEntries(Object.entries(ride).filter(([name]) => isUnchanged(name))),
    // Keep a stored title that does not list the objects, such as that of a partner.
    ...(after.title !== undefined && ride.title !== before.title && { title: ride.title }),
    // A move has a volume or objects: remove what it no longer has.
    ...(before.volume !== undefined && after.volume === undefined && { volume: null }),
    ...((before.ride_objects_attributes ?? after.ride_objects_attributes) && {
      ride_objects_attributes: getObjects(ride, before, after),
    }),
    // After a change of place, the id of the saved address no longer fits.
    ...(hasMoved('from') && { from_delivery_point_id: after.from_delivery_point_id ?? null }),
    ...(hasMoved('to') && { to_delivery_point_id: after.to_delivery_point_id ?? null }),
  };
}

/** New objects have no id yet. Removed ones come last, marked by `_destroy`. */
function getObjects(ride: Ride, before: NewRide, { ride_objects_attributes: edited = [] }: NewRide) {
  const stored = getStoredObjects(ride).map(withoutPhotos);
  const objects: NewRideObject[] = edited.map((object) => {
    const isUnchanged = before.ride_objects_attributes?.some((old) => isDeepEqual(old, object));
    return (isUnchanged && stored.find(({ id }) => id === object.id)) || object;
  });
  const removed = stored.filter(({ id }) => !edited.some((object) => object.id === id));
  return [...objects, ...removed.map(({ id }) => ({ id, _destroy: true }))];
}

/**
 * Whether the stored ride already has the values of the steps, photos aside. A refused ride always needs an update,
 * which puts it online again. So does a ride that can no longer change: the server then says why.
 */
export function isUpToDate(ride: Ride, values: RideStepsValues): boolean {
  if (ride.state === 'moderated' || !allows(ride, 'edit')) return false;
  const { ride_objects_attributes: oldObjects = [], ...before } = toNewRide(
    transformRideToRideStepsValues(ride),
  );
  const { ride_objects_attributes: objects = [], ...after } = toNewRide(values);
  return (
    isDeepEqual(before, after) &&
    oldObjects.length === objects.length &&
    objects.every(
      (object, index) =>
        hasContent(oldObjects[index]!, object) ||
        // Compare with the stored object too. It can have both sizes and a size class, of which the steps hold only
        // one.
        hasContent(getStoredObjects(ride)[index]!, object),
    )
  );
}

/** Ignores the id, which a new object does not know before the server's answer. */
const hasContent = (stored: NewRideObject, object: NewRideObject) =>
  isDeepEqual({ ...stored, ...object, id: stored.id }, stored);

/** Describes the values of the steps as the server does, without photos. */
function toNewRide(values: RideStepsValues): NewRide {
  const ride = withoutPhotos(transformRideStepsValuesToRide(values, 'regular'));
  const objects = ride.ride_objects_attributes?.map(withoutPhotos);
  return { ...ride, ...(objects && { ride_objects_attributes: objects }) };
}

function withoutPhotos<Content extends { photos?: unknown }>(content: Content): Omit<Content, 'photos'> {
  const { photos: _, ...others } = content;
  return others;
}
