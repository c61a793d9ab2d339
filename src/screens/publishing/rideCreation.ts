import type { GeocodedFeature } from '@/api/records/geocodedFeature';
import type { Ride } from '@/api/records/ride';
import { getRideType } from '@/components/rides/logRideEvent';
import { Analytics, AnalyticsEventType } from '@/core/analytics';
import type { AnalyticsValues } from '@/platform/analytics';
import {
  getCityFromFeature,
  getCountryFromFeature,
  getPostalCodeFromFeature,
  isFeatureFullyGeocoded,
} from '@/queries/places/placeParts';
import { differenceInDays } from 'date-fns/differenceInDays';
import { parseISO } from 'date-fns/parseISO';
import type { FormattedLocation } from '../places/formattedLocation';
import { getRideEnvironmentFromKind } from './kinds';
import type { PublishRouteStepValues, RelocationRouteStepValues, RideStepsValues } from './stepsValues';

type StepEvent = [event: AnalyticsEventType, values: AnalyticsValues] | undefined;

/** Reports a finished step to the analytics. The last step has no event: the created ride has one. */
export async function logAnalyticsRideCreation(step: string, values: unknown): Promise<void> {
  const event = getStepEvent({ [step]: values });
  if (event) await Analytics.logEvent(...event);
}

/** Returns the event for a finished step. `values` contains only this step. */
function getStepEvent(values: RideStepsValues): StepEvent {
  const { kind, package: content, route, relocationVolume, relocationRoute } = values;
  if (kind) {
    return [
      AnalyticsEventType.RideCreationEnvironment,
      { environment: getRideEnvironmentFromKind(kind.kind) },
    ];
  }
  if (content) return [AnalyticsEventType.RideCreationObject, countObjects(content.objects, 'images')];
  if (relocationVolume) {
    return [AnalyticsEventType.RideCreationObject, { rideVolume: relocationVolume.volume ?? 0 }];
  }
  if (route) {
    const { fromNeedHelp, fromFlexible, toNeedHelp, toFlexible, ownerStatus } = route;
    return [
      AnalyticsEventType.RideCreationRoute,
      {
        ...getRouteValues(route),
        fromHelp: fromNeedHelp,
        fromFlexible,
        toHelp: toNeedHelp,
        toFlexible,
        ownerStatus,
      },
    ];
  }
  return relocationRoute && [AnalyticsEventType.RideCreationRoute, getRouteValues(relocationRoute)];
}

export function getRideCreationSuccessValues(ride: Ride): AnalyticsValues {
  const objects = ride.ride_objects_attributes ?? [];
  return {
    environment: ride.environment,
    ...countObjects(objects, 'photos'),
    rideVolume: ride.volume ?? 0,
    fromCity: ride.from_address_city,
    fromCountry: ride.from_address_country,
    fromPostCode: ride.from_address_postal_code,
    fromFlexible: ride.from_is_flexible,
    fromHelp: ride.from_need_help,
    toCity: ride.to_address_city,
    toCountry: ride.to_address_country,
    toPostCode: ride.to_address_postal_code,
    toFlexible: ride.to_is_flexible,
    toHelp: ride.to_need_help,
    ownerStatus: ride.owner_status,
    suggestedPrice: ride.suggested_price ?? undefined,
    dateRange: countDays(ride.from_pickup_date, ride.to_pickup_date),
    isExtraInfosFilled: Boolean(ride.rider_extra_information),
    ridePrice: ride.price,
    priceFormula: ride.price_formula ?? undefined,
    volumeType: objects.some(({ format }) => !format) ? 'exact' : 'objects',
    rideType: getRideType(ride),
  };
}

function countObjects<Photos extends string>(
  objects: { [Name in Photos]?: unknown[] | null }[],
  photos: Photos,
): AnalyticsValues {
  const pictureCount = objects.reduce((count, object) => count + (object[photos]?.length ?? 0), 0);
  return { objectCount: objects.length, pictureCount };
}

function getRouteValues(route: PublishRouteStepValues | RelocationRouteStepValues): AnalyticsValues {
  const from = getPlaceValues(route.fromGeocodedLocation, route.fromFormattedLocation);
  const to = getPlaceValues(route.toGeocodedLocation, route.toFormattedLocation);
  return {
    fromCity: from.city,
    fromCountry: from.country,
    fromPostCode: from.postCode,
    ...(from.addressType && { fromAddressType: from.addressType }),
    toCity: to.city,
    toCountry: to.country,
    toPostCode: to.postCode,
    ...(to.addressType && { toAddressType: to.addressType }),
    dateRange: countDays(route.pickupDatesRange?.start, route.pickupDatesRange?.end),
  };
}

function getPlaceValues(
  place: Partial<GeocodedFeature> | null | undefined,
  location: FormattedLocation | null | undefined,
) {
  if (isFeatureFullyGeocoded(place)) {
    return {
      city: getCityFromFeature(place),
      country: getCountryFromFeature(place),
      postCode: getPostalCodeFromFeature(place),
      addressType: place.place_type?.[0],
    };
  }
  return {
    city: location?.city ?? undefined,
    country: location?.countryName ?? undefined,
    postCode: location?.postalCode ?? undefined,
  };
}

function countDays(start: string | undefined, end: string | undefined): number {
  return start && end ? differenceInDays(parseISO(end), parseISO(start)) : 0;
}
