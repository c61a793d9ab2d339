import { SLOTS, type Slot } from '@/api/enumerations/offers';
import type { DeliveryPoint } from '@/api/records/deliveryPoint';
import type { GeocodedFeature } from '@/api/records/geocodedFeature';
import type { Offer } from '@/api/records/offer';
import type { OfferSlot } from '@/api/records/offerSlot';
import type { Ride } from '@/api/records/ride';
import type { RideDeliveryInfos } from '@/api/records/rideDeliveryInfos';
import { readDay } from '@/core/days';
import { getCountryNameFromCode } from '@/forms/countriesData';
import type { PhoneFieldValue } from '@/forms/phone/phoneFieldValue';
import {
  getPhoneNumberFromFormatted,
  testIsPhoneNumberFixedLine,
  testIsValidPhoneNumber,
} from '@/forms/phone/phoneNumbers';
import { across, dateSchema, optional, optionalTextSchema, textSchema } from '@/forms/schemas/rules';
import type { WithTranslation } from '@/i18n/types';
import { isBefore } from 'date-fns/isBefore';
import { startOfDay } from 'date-fns/startOfDay';
import { z } from 'zod';
import { getComplexLocationFieldsObjectSchema } from '../../places/addressRules';
import {
  createFeatureFromDeliveryPoint,
  type FormattedLocation,
  getFormattedLocationFromPlace,
  getTypedLocation,
} from '../../places/formattedLocation';

export const RouteKinds = { Start: 'start', Destination: 'destination' } as const;
export type RouteKind = (typeof RouteKinds)[keyof typeof RouteKinds];

/** The values for the pick-up address or for the delivery address. */
export interface RouteSideValues {
  /** true if the address is typed, false if it comes from the search or is a saved one. */
  useCustomLocation: boolean;
  geocodedLocation?: Partial<GeocodedFeature> | null;
  formattedLocation?: FormattedLocation;
  name?: string | null;
  phoneNumber?: PhoneFieldValue;
  complementaryInfos?: string | null;
  saveAddress?: boolean | null;
  date?: Date | null;
  slot?: Slot | null;
}

export type BookRouteStepValues = Record<RouteKind, RouteSideValues>;

interface RouteStepRecords {
  offer: Pick<Offer, 'pickup_slot' | 'deposit_slot'>;
  /** The addresses and contacts of the delivery, null until the owner has first given them. */
  deliveryInfos: RideDeliveryInfos | null;
  ride: Pick<Ride, 'from_delivery_point' | 'to_delivery_point'>;
}

export function getRouteStepDefaultValues({
  offer,
  deliveryInfos,
  ride,
}: RouteStepRecords): BookRouteStepValues {
  return {
    start: {
      ...getRouteLocationsDefaultValues({
        end: 'from',
        deliveryInfos,
        deliveryPoint: ride.from_delivery_point,
      }),
      ...getTimeDefaultValues(offer.pickup_slot),
    },
    destination: {
      ...getRouteLocationsDefaultValues({ end: 'to', deliveryInfos, deliveryPoint: ride.to_delivery_point }),
      ...getTimeDefaultValues(offer.deposit_slot),
    },
  };
}

const getTimeDefaultValues = (slot: OfferSlot | null) => ({
  date: slot?.date ? readDay(slot.date) : null,
  slot: slot?.slot ?? null,
});

interface KnownAddresses {
  end: 'from' | 'to';
  deliveryInfos: RideDeliveryInfos | null;
  /** The saved address with which the ride was published. */
  deliveryPoint: DeliveryPoint | null | undefined;
}

/** Addresses that the owner gave for this delivery win over the saved ones with which the ride was published. */
function getRouteLocationsDefaultValues({
  end,
  deliveryInfos,
  deliveryPoint,
}: KnownAddresses): RouteSideValues {
  const stored = deliveryInfos?.[`${end}_address`] ? deliveryInfos : null;
  if (!stored) {
    return deliveryPoint
      ? {
          name: deliveryPoint.title,
          phoneNumber: getPhoneNumberFromFormatted(deliveryPoint.phone),
          complementaryInfos: deliveryPoint.extra_information,
          ...getSavedPlace(deliveryPoint),
        }
      : { useCustomLocation: false, saveAddress: false };
  }

  const storedPoint = stored[`${end}_delivery_point`];
  return {
    name: stored[`${end}_contact_name`],
    phoneNumber: getPhoneNumberFromFormatted(stored[`${end}_contact_phone`]),
    complementaryInfos: stored[`${end}_extra_information`],
    ...(storedPoint ? getSavedPlace(storedPoint) : getTypedPlace(stored, end)),
  };
}

function getSavedPlace(deliveryPoint: DeliveryPoint) {
  const geocodedLocation = createFeatureFromDeliveryPoint(deliveryPoint);
  return {
    useCustomLocation: false,
    geocodedLocation,
    formattedLocation: getFormattedLocationFromPlace(geocodedLocation),
  };
}

function getTypedPlace(stored: RideDeliveryInfos, end: KnownAddresses['end']) {
  const address = stored[`${end}_address`];
  const city = stored[`${end}_city`];
  const postalCode = stored[`${end}_postal_code`];
  const country = stored[`${end}_country`] ?? '';
  const place_name = [address, city, postalCode, getCountryNameFromCode(country)].filter(Boolean).join(' ');
  return {
    // If the address was a saved one that has been deleted since, show the search: the owner has to choose another
    // address.
    useCustomLocation: !stored[`${end}_delivery_point_id`],
    geocodedLocation: { place_name },
    formattedLocation: getStoredLocation(stored, end),
  };
}

/** Turns a stored address into the form value of a typed one. */
export function getStoredLocation(stored: RideDeliveryInfos, end: KnownAddresses['end']): FormattedLocation {
  return getTypedLocation({
    address: stored[`${end}_address`],
    postalCode: stored[`${end}_postal_code`],
    city: stored[`${end}_city`],
    countryAlpha2: stored[`${end}_country`],
  });
}

function getStartDestinationStepValidationSchema({ kind, t }: { kind: RouteKind } & WithTranslation<'form'>) {
  const phoneSchema = z
    .custom<PhoneFieldValue | undefined>()
    .refine((phone) => phone && testIsValidPhoneNumber(phone), t('invalidPhoneNumber'));
  return z
    .object({
      name: textSchema,
      phoneNumber:
        kind === RouteKinds.Destination
          ? phoneSchema.refine(
              (phone) => !phone || !testIsPhoneNumberFixedLine(phone),
              t('phoneNumberMustNotBeFixedLine'),
            )
          : phoneSchema,
      complementaryInfos: optionalTextSchema,
      saveAddress: z.boolean().nullish(),
      date: kind === RouteKinds.Start ? dateSchema : optional(dateSchema),
      slot: optional(z.enum(SLOTS)),
    })
    .and(getComplexLocationFieldsObjectSchema({ t }));
}

export function getRouteValidationSchema({ t }: WithTranslation<'form'>) {
  return z
    .object({
      start: getStartDestinationStepValidationSchema({ kind: RouteKinds.Start, t }),
      destination: getStartDestinationStepValidationSchema({ kind: RouteKinds.Destination, t }),
    })
    .refine(({ start, destination }) => isDeliveryAfterPickup(start?.date, destination?.date), {
      ...across('date', t('deliveryDateMustBeAfterPickupDate')),
      path: ['destination', 'date'],
    });
}

/** Whether the day of the delivery is that of the pick-up or a later one. */
function isDeliveryAfterPickup(pickup: unknown, delivery: unknown): boolean {
  if (!(pickup instanceof Date) || !(delivery instanceof Date)) return true;
  return !isBefore(startOfDay(delivery), startOfDay(pickup));
}
