import type { NewPhoto, NewRideObject } from '@/api/records/rideObject';
import { prepareImageForUpload } from '@/components/pickers/prepareImageForUpload';
import type { PackageStepObject, RidePhotoValue } from '../stepsValues';

/** Converts an object for the server. `id` has to come first: in a multipart form, it begins the next object. */
export function transformPackageStepObjectToRideObject(object: PackageStepObject): NewRideObject {
  const { id, quantity, title, images } = object;
  return {
    id,
    qty: quantity ?? undefined,
    title,
    ...(images?.length && { photos: images.map(transformPhoto) }),
    ...getSize(object),
    ...(object.knowExactWeight
      ? { exact_weight: object.exactWeight, weight: null }
      : { weight: object.weight, exact_weight: null }),
  };
}

export function transformPhoto(photo: RidePhotoValue): NewPhoto {
  return 'id' in photo ? { id: photo.id } : prepareImageForUpload(photo);
}

/**
 * Fills in missing sizes from the suggested title, unless the sender has chosen another size class than that of the
 * suggestion.
 */
function getSize({
  knowExactDimensions,
  dimensions,
  format,
  suggestionData,
}: PackageStepObject): NewRideObject {
  const known = knowExactDimensions ? dimensions : undefined;
  const hasOtherClass = !knowExactDimensions && suggestionData?.format && suggestionData.format !== format;
  const usual = hasOtherClass ? undefined : suggestionData;
  const sizes = {
    length: known?.length || usual?.length || null,
    height: known?.height || usual?.height || null,
    width: known?.width || usual?.width || null,
  };
  return knowExactDimensions ? { ...sizes, format: null } : { format, ...sizes };
}

/** Returns the title of a ride by its objects, for example "2 Chaise, 1 Table". */
export function getObjectsTitle(objects: PackageStepObject[]): string {
  return objects.map(({ quantity, title }) => `${quantity} ${title}`).join(', ');
}
