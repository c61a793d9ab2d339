import type { Ride } from '@/api/records/ride';
import type { RideObjectAttributes, RidePhoto } from '@/api/records/rideObject';
import { buildCloudinaryUrl } from '@/components/images/buildCloudinaryUrl';
import { ImagePreset } from '@/components/images/ImagePreset';
import { toDay } from '@/core/days';
import type { Kind } from '../kinds';
import type {
  MoveStepsValues,
  ObjectsStepsValues,
  PackageStepObject,
  PrepaidContacts,
  RideStepsValues,
} from '../stepsValues';
import { getStoredObjects } from './photoChanges';

/**
 * Requires every member to be listed, if only as undefined: a forgotten one would leave its field empty in an edit.
 */
type Whole<Values> = {
  // Leave out the contacts: only prepaid rides have them, and these cannot be edited.
  [Name in Exclude<keyof Values, keyof PrepaidContacts>]: Values[Name];
};
type WholeSteps<Steps> = { [Step in keyof Steps]: Whole<Required<Steps>[Step]> };

/** Converts a published ride to the values of the wizard's steps. */
export function transformRideToRideStepsValues(ride: Ride): RideStepsValues {
  const kind = getKindFromRideEnvironment(ride.environment);
  const content = { objects: getStoredObjects(ride).map(transformRideObjectToPackageStepObject) };
  const complementaryInfos = ride.rider_extra_information;

  if (kind === 'relocation') {
    return {
      kind: { kind },
      relocationVolume: { knowsVolume: Boolean(ride.volume), volume: ride.volume || undefined },
      ...(!ride.volume && { package: content }),
      relocationRoute: { ...getPlaces(ride), ...getFloors(ride), pickupDatesRange: getPickupDates(ride) },
      relocationFormula: {
        priceFormula: { formula: ride.price_formula ?? 'economic', price: ride.price },
      },
      relocationValidation: {
        images: ride.photos?.map(transformPhoto),
        hasHeavyObjects: ride.has_heavy_objects,
        complementaryInfos,
      },
    } satisfies WholeSteps<MoveStepsValues>;
  }
  return {
    kind: { kind },
    package: content,
    route: {
      ...getPlaces(ride),
      ...getFloors(ride),
      ownerStatus: ride.owner_status,
      fromNeedHelp: ride.from_need_help,
      toNeedHelp: ride.to_need_help,
      fromFlexible: ride.from_is_flexible,
      toFlexible: ride.to_is_flexible,
      pickupDatesRange: getPickupDates(ride),
    },
    validation: {
      complementaryInfos,
      needToTravelWithObjects: ride.is_passenger,
      proposal: ride.price,
      presetProposal: undefined,
    },
  } satisfies WholeSteps<ObjectsStepsValues>;
}

export function getKindFromRideEnvironment(environment: Ride['environment']): Kind {
  if (environment === 'objects') return 'all';
  if (environment === 'relocation') return 'relocation';
  if (environment === 'vehicule') return 'vehicle';
  throw new Error(`Unexpected ride environment: ${environment}`);
}

function transformRideObjectToPackageStepObject(object: RideObjectAttributes): Whole<PackageStepObject> {
  const { id, qty, title, photos, length, width, height, format, weight, exact_weight: exactWeight } = object;
  const knowExactDimensions = Boolean(length && width && height);
  const knowExactWeight = Boolean(exactWeight);
  return {
    id,
    quantity: qty,
    title,
    images: photos?.length ? photos.map(transformPhoto) : undefined,
    knowExactDimensions,
    dimensions: knowExactDimensions ? { length, height, width } : undefined,
    format: knowExactDimensions ? undefined : format,
    knowExactWeight,
    exactWeight: knowExactWeight ? exactWeight : undefined,
    weight: knowExactWeight ? undefined : weight,
    suggestionData: undefined,
  };
}

function transformPhoto({ id, url_key }: RidePhoto) {
  return { id, uri: buildCloudinaryUrl({ key: url_key, preset: ImagePreset.Preview }) };
}

function getPickupDates({ from_pickup_date, to_pickup_date }: Ride) {
  return { start: toDay(from_pickup_date), end: toDay(to_pickup_date) };
}

function getFloors(ride: Ride) {
  return {
    fromFloor: ride.from_need_help_floor,
    fromHasLift: ride.from_need_help_elevator,
    fromNeedFurnitureLift: ride.from_need_help_furniture_lift,
    toFloor: ride.to_need_help_floor,
    toHasLift: ride.to_need_help_elevator,
    toNeedFurnitureLift: ride.to_need_help_furniture_lift,
  };
}

function getPlaces(ride: Ride) {
  const from = getPlace({
    street: ride.from_address || ride.from_address_street_name,
    city: ride.from_address_city,
    postalCode: ride.from_address_postal_code,
    countryName: ride.from_address_country,
    lat: ride.from_lat,
    lng: ride.from_lng,
  });
  const to = getPlace({
    street: ride.to_address || ride.to_address_street_name,
    city: ride.to_address_city,
    postalCode: ride.to_address_postal_code,
    countryName: ride.to_address_country,
    lat: ride.to_lat,
    lng: ride.to_lng,
  });
  return {
    fromGeocodedLocation: from.geocodedLocation,
    fromFormattedLocation: from.formattedLocation,
    toGeocodedLocation: to.geocodedLocation,
    toFormattedLocation: to.formattedLocation,
  };
}

interface StoredPlace {
  street: string | null | undefined;
  city: string;
  postalCode: string;
  countryName: string;
  lat: number | null;
  lng: number | null;
}

function getPlace({ street, city, postalCode, countryName, lat, lng }: StoredPlace) {
  const town = [city, postalCode].filter(Boolean).join(' ');
  // Some stored streets include the town and the country already. Do not look for the town's name: "3 rue de Paris"
  // may be in Lyon.
  const isWhole =
    street === city ||
    (postalCode && street?.includes(postalCode)) ||
    (countryName && street?.endsWith(`, ${countryName}`));
  const parts = isWhole ? [street] : [street, town, countryName];
  return {
    geocodedLocation: { place_name: parts.filter(Boolean).join(', ') },
    formattedLocation: {
      address: street,
      city,
      postalCode,
      countryName,
      coordinates: { lat, lng },
    },
  };
}
