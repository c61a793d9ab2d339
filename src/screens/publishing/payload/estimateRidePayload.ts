import type { EstimateRidePayload } from '@/api/records/newRide';
import type { PackageStepObject, RideStepsValues } from '../stepsValues';
import { transformPackageStepObjectToRideObject } from './rideObject';
import { transformRouteLocationToPartialNewRide } from './transformRideStepsValuesToRide';

/** The request for the estimated price of a ride, from the steps that are filled in so far. */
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
  // Leave out photos and ids: they do not change the price, but would change the cache key.
  const describe = (object: PackageStepObject) =>
    transformPackageStepObjectToRideObject({ ...object, id: undefined, images: null });
  return content && { objects: content.objects.map(describe) };
}
