import type { NewRide, RideUpdate } from '@/api/records/newRide';
import type { Ride } from '@/api/records/ride';
import type { NewRideObject } from '@/api/records/rideObject';
import { isDeepEqual } from '@/forms/isDeepEqual';
import { allows } from '../../rides/states/ridePermissions';
import { transformRideStepsValuesToRide } from '../payload/transformRideStepsValuesToRide';
import type { RideStepsValues } from '../stepsValues';
import { getStoredObjects } from './photoChanges';
import { transformRideToRideStepsValues } from './transformRideToRideStepsValues';

/**
 * The request that saves an edited ride. Unchanged members are sent as they are stored; photos have requests of their
 * own.
 */
export function getRideUpdate(ride: Ride, values: RideStepsValues): RideUpdate {
  const old = transform(transformRideToRideStepsValues(ride));
  const edited = transform(values);
  const stored = ride as Partial<Record<string, unknown>>;
  const hasChanged = (name: string) => !isDeepEqual(old[name], edited[name]);

  const names = Object.keys(edited).filter((name) => name !== 'photos');
  const content = Object.fromEntries(
    names.map((name) => [name, name in ride && !hasChanged(name) ? stored[name] : edited[name]]),
  );
  return {
    id: ride.id,
    ...content,
    // Keep a stored title that does not list the objects, such as that of a partner.
    ...(content.title !== undefined && ride.title !== old.title && { title: ride.title }),
    ...(edited.volume === undefined && old.volume !== undefined && { volume: null }),
    // A move that now has a volume loses its objects.
    ...((edited.ride_objects_attributes ?? old.ride_objects_attributes) && {
      ride_objects_attributes: getObjects(ride, old.ride_objects_attributes, edited.ride_objects_attributes),
    }),
    ...forgetSavedAddress('from', hasChanged, edited),
    ...forgetSavedAddress('to', hasChanged, edited),
  };
}

/**
 * Whether the stored ride equals the values of the steps, photos aside, and needs no update. A ride in any other
 * state is always sent: a refused one goes online again, and for a booked or deleted one the server says why it
 * cannot change.
 */
export function isUpToDate(ride: Ride, values: RideStepsValues): boolean {
  if (ride.state === 'moderated' || !allows(ride, 'edit')) return false;
  const old = transform(transformRideToRideStepsValues(ride));
  const edited = transform(values);
  const getContent = ({ photos: _, ride_objects_attributes: __, ...content }: NewRide) => content;
  const { ride_objects_attributes: oldObjects = [] } = old;
  const { ride_objects_attributes: objects = [] } = edited;
  return (
    isDeepEqual(getContent(old), getContent(edited)) &&
    oldObjects.length === objects.length &&
    objects.every(
      (object, index) =>
        isSameObject(object, oldObjects[index]!) ||
        // Compare with the stored object too: it can have both its sizes and its size class, of which the steps hold
        // only one.
        isSameObject(object, getStoredObjects(ride)[index]!),
    )
  );
}

function isSameObject({ id: _, photos: __, ...object }: NewRideObject, other: NewRideObject): boolean {
  return isDeepEqual({ ...other, ...object }, { ...other });
}

function transform(values: RideStepsValues): NewRide & Partial<Record<string, unknown>> {
  return { ...transformRideStepsValuesToRide(values, 'regular') };
}

/** New objects have no id yet. Removed ones come last, marked by `_destroy`. */
function getObjects(ride: Ride, old: NewRideObject[] = [], edited: NewRideObject[] = []): NewRideObject[] {
  const storedObjects = getStoredObjects(ride);
  const objects = edited.map(({ photos: _, ...object }) => {
    const { photos: __, ...oldObject } = old.find(({ id }) => id !== undefined && id === object.id) ?? {};
    const storedObject = storedObjects.find(({ id }) => id === object.id);
    if (!storedObject || !isDeepEqual(oldObject, object)) return object;
    const { photos: ___, ...content } = storedObject;
    return content;
  });
  const keptIds = edited.map(({ id }) => id);
  const removed = storedObjects.filter(({ id }) => !keptIds.includes(id));
  return [...objects, ...removed.map(({ id }) => ({ id, _destroy: true }))];
}

function forgetSavedAddress(
  end: 'from' | 'to',
  hasChanged: (name: string) => boolean,
  edited: Partial<Record<string, unknown>>,
): Partial<RideUpdate> {
  const name = `${end}_delivery_point_id`;
  const hasMoved = hasChanged(`${end}_lat`) || hasChanged(`${end}_lng`) || hasChanged(`${end}_address`);
  return hasMoved && edited[name] === undefined ? { [name]: null } : {};
}
