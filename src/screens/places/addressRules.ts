import { optional, optionalTextSchema, textSchema, across } from '@/forms/schemas/rules';
import type { WithTranslation } from '@/i18n/types';
import { z } from 'zod';

interface Precision {
  /** Requires street, postal code, town and country. */
  requirePreciseLocation?: boolean;
  /** Whether the address was typed. Typed addresses have no coordinates. */
  useCustomLocation?: boolean;
}

export function getFormattedLocationObjectShape({
  t,
  requirePreciseLocation = false,
  useCustomLocation = false,
}: WithTranslation & Precision) {
  const partSchema = requirePreciseLocation ? textSchema : optionalTextSchema;
  const coordinatesSchema = z.object({ lat: z.number(), lng: z.number() });

  return z
    .object({
      address: partSchema,
      postalCode: partSchema,
      city: partSchema,
      countryName: optionalTextSchema,
      countryAlpha2: optionalTextSchema,
      coordinates: useCustomLocation ? optional(coordinatesSchema) : coordinatesSchema,
      deliveryPointId: z.number().nullish(),
    })
    .refine(
      ({ countryName, countryAlpha2 }) => !requirePreciseLocation || Boolean(countryName || countryAlpha2),
      across('countryName', t('required', { ns: 'form' })),
    );
}

/** The schema of an address and of whether it was typed. Combine it with other fields by `z.object({ … }).and(…)`. */
export function getComplexLocationFieldsObjectSchema({ t }: WithTranslation) {
  const getFormattedLocationSchema = (useCustomLocation: boolean) =>
    getFormattedLocationObjectShape({ t, requirePreciseLocation: true, useCustomLocation });

  return z.discriminatedUnion('useCustomLocation', [
    z.object({
      useCustomLocation: z.literal(false),
      geocodedLocation: z.looseObject({}),
      formattedLocation: getFormattedLocationSchema(false),
    }),
    z.object({
      useCustomLocation: z.literal(true),
      geocodedLocation: z.looseObject({}).nullish(),
      formattedLocation: getFormattedLocationSchema(true),
    }),
  ]);
}
