import type { EstimateRidePayload } from '@/api/records/newRide';
import type { PackageStepObject, RideStepsValues } from '../stepsValues';
import { transformPackageStepObjectToRideObject } from './rideObject';
import { transformRouteLocationToPartialNewRide } from './transformRideStepsValuesToRide';

/** What the server needs to tell the price of a ride that is still being described. */
export function transformRideStepsValuesToEstimateRidePayload(
  values: RideStepsValues | undefined,
): EstimateRidePayload {
  const isMove = values?.kind?.kind === 'relocation';
  const route = isMove ? values?.relocationRoute : values?.route;
  if (!values || !route) return {};

  const { from_lng, from_lat, from_address, to_lng, to_lat, to_address } =
    transformRouteLocationToPartialNewRide(route);
  return {
    ...(isMove && { environment: 'relocation' }),
    ...getContent(values, isMove),
    from_lng,
    from_lat,
    from_address,
    to_lng,
    to_lat,
    to_address,
  };
}

function getContent({ relocationVolume, package: content }: RideStepsValues, isMove: boolean) {
  if (isMove && relocationVolume?.knowsVolume) return { volume: relocationVolume.volume ?? undefined };
  // Photos and ids come in late and change no price: the same things have the same estimate.
  const describe = (object: PackageStepObject) =>
    transformPackageStepObjectToRideObject({ ...object, id: undefined, images: null });
  return content && { objects: content.objects.map(describe) };
}
