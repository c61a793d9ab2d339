import type { NewRide } from '@/api/records/newRide';
import { PublishRideType } from '@/core/store/publishingSlice';
import { getRideEnvironmentFromKind } from '../kinds';
import type {
  FloorsAndLifts,
  PublishRouteStepValues,
  RideStepsValues,
  RouteEndsValues,
  RoutePlaces,
} from '../stepsValues';
import { getObjectsTitle, transformPackageStepObjectToRideObject, transformPhoto } from './rideObject';

/**
 * Converts the values of all steps to the request that creates the ride. Its members are sent in the order given
 * here.
 */
export function transformRideStepsValuesToRide(
  values: RideStepsValues,
  rideType: `${PublishRideType}`,
): NewRide {
  const isAutomatic = rideType === PublishRideType.PrePaid;
  const kind = values.kind?.kind;
  if (isAutomatic || kind === 'all' || kind === 'vehicle') {
    return transformKindAllStepsValuesToRide(values, isAutomatic);
  }
  if (kind === 'relocation') return transformKindRelocationStepsToRide(values);
  throw new Error(`Unexpected ride kind: ${String(kind)}`);
}

function transformKindAllStepsValuesToRide(
  { kind, package: content, route, validation }: RideStepsValues,
  isAutomatic: boolean,
): NewRide {
  if (!route || !validation || !content) throw new Error('Unexpected form state');
  return {
    is_automatic: isAutomatic,
    environment: getRideEnvironmentFromKind(isAutomatic ? undefined : kind?.kind),
    ride_objects_attributes: content.objects.map(transformPackageStepObjectToRideObject),
    ...transformRouteLocationToPartialNewRide(route),
    owner_status: route.ownerStatus,
    ...transformHelp(route),
    ...(!isAutomatic && {
      ...transformPickupDates(route),
      from_is_flexible: route.fromFlexible,
      to_is_flexible: route.toFlexible,
    }),
    // Read the remarks from the route step of prepaid rides, and from the last step of others.
    rider_extra_information: (isAutomatic ? route.toComplementaryInfos : validation.complementaryInfos) ?? '',
    title: getObjectsTitle(content.objects),
    is_passenger: validation.needToTravelWithObjects,
    price: validation.proposal || undefined,
  };
}

function transformKindRelocationStepsToRide({
  relocationVolume,
  package: content,
  relocationRoute: route,
  relocationFormula,
  relocationValidation,
}: RideStepsValues): NewRide {
  if (!route || !relocationVolume || !relocationValidation) throw new Error('Unexpected form state');
  const { formula, price } = relocationFormula?.priceFormula ?? {};
  return {
    environment: 'relocation',
    ...(relocationVolume.knowsVolume
      ? { volume: relocationVolume.volume }
      : { ride_objects_attributes: content?.objects.map(transformPackageStepObjectToRideObject) }),
    ...transformRouteLocationToPartialNewRide(route),
    from_need_help_floor: route.fromFloor,
    from_need_help_elevator: route.fromHasLift,
    from_need_help_furniture_lift: route.fromNeedFurnitureLift,
    to_need_help_floor: route.toFloor,
    to_need_help_elevator: route.toHasLift,
    to_need_help_furniture_lift: route.toNeedFurnitureLift,
    ...transformPickupDates(route),
    price_formula: formula,
    price: price ?? undefined,
    suggested_price: price ?? undefined,
    photos: relocationValidation.images?.map(transformPhoto),
    has_heavy_objects: relocationValidation.hasHeavyObjects,
    rider_extra_information: relocationValidation.complementaryInfos ?? '',
    is_passenger: false,
  };
}

export function transformRouteLocationToPartialNewRide(route: RoutePlaces) {
  const from = getPlace('fromLocation', route.fromGeocodedLocation, route.fromFormattedLocation);
  const to = getPlace('toLocation', route.toGeocodedLocation, route.toFormattedLocation);
  return {
    from_lng: from.lng,
    from_lat: from.lat,
    from_address_street_name: from.streetName,
    from_address_city: from.city,
    from_address_country: from.country,
    from_postal_code: from.postalCode,
    from_address: from.name,
    ...(from.deliveryPointId && { from_delivery_point_id: from.deliveryPointId }),
    to_lng: to.lng,
    to_lat: to.lat,
    to_address_street_name: to.streetName,
    to_address_city: to.city,
    to_address_country: to.country,
    to_postal_code: to.postalCode,
    to_address: to.name,
    ...(to.deliveryPointId && { to_delivery_point_id: to.deliveryPointId }),
  };
}

function getPlace(
  end: string,
  place: RoutePlaces['fromGeocodedLocation'],
  location: RoutePlaces['fromFormattedLocation'],
) {
  if (!place || !location?.coordinates) throw new Error(`${end}: Unexpected form state`);
  const { address, city, countryName, postalCode, coordinates, deliveryPointId } = location;
  return {
    ...coordinates,
    streetName: address ?? '',
    city: city ?? '',
    country: countryName ?? '',
    postalCode: postalCode ?? '',
    name: place.place_name ?? '',
    deliveryPointId,
  };
}

/** Floor and lift are sent only where help is needed: the form keeps them when the switch is turned off. */
function transformHelp(route: PublishRouteStepValues): Partial<NewRide> {
  const none: FloorsAndLifts = {};
  const from = route.fromNeedHelp ? route : none;
  const to = route.toNeedHelp ? route : none;
  return {
    from_need_help: route.fromNeedHelp,
    from_need_help_floor: from.fromFloor ?? null,
    from_need_help_elevator: from.fromHasLift ?? null,
    from_need_help_furniture_lift: from.fromNeedFurnitureLift ?? null,
    to_need_help: route.toNeedHelp,
    to_need_help_floor: to.toFloor ?? null,
    to_need_help_elevator: to.toHasLift ?? null,
    to_need_help_furniture_lift: to.toNeedFurnitureLift ?? null,
  };
}

function transformPickupDates({ pickupDatesRange }: RouteEndsValues): Partial<NewRide> {
  return { from_pickup_date: pickupDatesRange?.start, to_pickup_date: pickupDatesRange?.end };
}
