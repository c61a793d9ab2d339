import type { OfferSlot } from '@/api/records/offerSlot';
import type { RideDeliveryInfos, RideDeliveryInfosChanges } from '@/api/records/rideDeliveryInfos';
import { writeDay } from '@/core/days';
import { getCountryCodeFromName } from '@/forms/countriesData';
import { isDeepEqual } from '@/forms/isDeepEqual';
import { getTypedLocation } from '../../places/formattedLocation';
import { type BookRouteStepValues, getStoredLocation, type RouteSideValues } from './bookRouteStepData';

/** The request body with both addresses and contacts. It has every field, because it replaces the stored ones. */
export function transformRouteStepValuesToDeliveryInfos(
  { start, destination }: BookRouteStepValues,
  stored: RideDeliveryInfos | null | undefined,
): RideDeliveryInfosChanges {
  return { ...transformSide('from', start, stored), ...transformSide('to', destination, stored) };
}

function transformSide(
  end: 'from' | 'to',
  side: RouteSideValues,
  stored: RideDeliveryInfos | null | undefined,
): RideDeliveryInfosChanges {
  const { address, postalCode, city, countryName, countryAlpha2, coordinates, deliveryPointId } =
    side.formattedLocation ?? {};
  const position = coordinates ?? (stored && getStoredPosition(end, side, stored));
  return {
    [`${end}_street_name`]: address,
    [`${end}_address`]: address,
    [`${end}_postal_code`]: postalCode,
    [`${end}_city`]: city,
    [`${end}_country_name`]: countryName,
    [`${end}_country_alpha2`]: (countryAlpha2 || getCountryCodeFromName(countryName ?? '')).toUpperCase(),
    [`${end}_contact_name`]: side.name,
    [`${end}_contact_phone`]: side.phoneNumber?.value,
    [`${end}_extra_information`]: side.complementaryInfos,
    [`${end}_lat`]: position?.lat,
    [`${end}_lng`]: position?.lng,
    [`save_${end}_address`]: canAddressBeSaved(side) && Boolean(side.saveAddress),
    // null removes the saved address that was chosen before.
    [`${end}_delivery_point_id`]: deliveryPointId ?? null,
  };
}

/** Typed addresses have no coordinates. Send those of the stored address as long as the typed text is the same. */
function getStoredPosition(end: 'from' | 'to', side: RouteSideValues, stored: RideDeliveryInfos) {
  const isSame = isDeepEqual(getTypedLocation(side.formattedLocation), getStoredLocation(stored, end));
  return isSame ? { lat: stored[`${end}_lat`], lng: stored[`${end}_lng`] } : { lat: null, lng: null };
}

/** Only addresses from the search can be saved for later deliveries. */
function canAddressBeSaved({
  useCustomLocation,
  formattedLocation,
  geocodedLocation,
}: Pick<RouteSideValues, 'useCustomLocation' | 'formattedLocation' | 'geocodedLocation'>): boolean {
  return (
    !useCustomLocation &&
    !formattedLocation?.deliveryPointId &&
    Boolean(geocodedLocation?.geometry?.coordinates)
  );
}

/** The days and times of day for the offer. null removes a day that was cleared. */
export function transformRouteStepValuesToOfferSlots({ start, destination }: BookRouteStepValues) {
  return { pickup_slot: transformSlot(start), deposit_slot: transformSlot(destination) };
}

function transformSlot({ date, slot }: RouteSideValues): OfferSlot | null {
  return date ? { date: writeDay(date), slot: slot || 'all_day' } : null;
}
