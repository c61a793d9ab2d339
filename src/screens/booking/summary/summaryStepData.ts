import type { GeocodedFeature } from '@/api/records/geocodedFeature';
import type { Offer } from '@/api/records/offer';
import type { Ride } from '@/api/records/ride';
import { textSchema } from '@/forms/schemas/rules';
import type { Translate, WithTranslation } from '@/i18n/types';
import { z } from 'zod';
import { getComplexLocationFieldsObjectSchema } from '../../places/addressRules';
import type { FormattedLocation } from '../../places/formattedLocation';
import { getInsuranceCode, getPaidInsurance, hasInsurance } from '../insurance/insuranceStepData';

export interface InsuredContactInfos {
  firstName?: string;
  lastName?: string;
  /** "yyyy-MM-dd" */
  birthDate?: string;
  useCustomLocation: boolean;
  geocodedLocation?: Partial<GeocodedFeature> | null;
  formattedLocation?: FormattedLocation;
}

/** The coupon that the server has applied, and the text of the field, which may differ. */
export interface CouponValue {
  id?: number | null;
  code?: string | null;
  /** Cents. */
  value?: number | null;
  typed?: string;
}

export interface SummaryStepValues {
  coupon?: CouponValue;
  /** Code of the insurance that the user has confirmed, so that another insurance has to be confirmed again. */
  confirmInsuranceChoice: number | string | false;
  insuredContactInfos: InsuredContactInfos;
}

export function getSummaryStepDefaultValues({
  coupon_code: code,
  coupon_value: value,
  coupon_id: id,
}: Pick<Offer, 'coupon_code' | 'coupon_value' | 'coupon_id'>): SummaryStepValues {
  return {
    confirmInsuranceChoice: false,
    insuredContactInfos: { useCustomLocation: false },
    ...(code && { coupon: { code, value, id } }),
  };
}

interface Surroundings extends WithTranslation<'form'> {
  ride: Pick<Ride, 'environment'>;
  offer: Pick<Offer, 'insurance'>;
}

export function getSummaryValidationSchema({ t, ride, offer }: Surroundings) {
  const insuredPersonSchema = z
    .object({ firstName: textSchema, lastName: textSchema, birthDate: textSchema })
    .and(getComplexLocationFieldsObjectSchema({ t }));

  return z.object({
    coupon: getCouponObjectValidationSchema(t),
    confirmInsuranceChoice: hasInsurance(ride)
      ? z.literal(getInsuranceCode(offer), t('mustBeChecked'))
      : z.unknown(),
    insuredContactInfos: getPaidInsurance(offer) ? insuredPersonSchema : z.unknown(),
  });
}

/** Refuses a typed code that was not applied: the user expects to pay less. */
const getCouponObjectValidationSchema = (t: Translate<'form'>) =>
  z
    .object({
      id: z.number().nullish(),
      value: z.number().nullish(),
      code: z.string().nullish(),
      typed: z.string().optional(),
    })
    .refine(({ code, typed }) => !typed?.trim() || typed === code, t('couponNotApplied'))
    .optional();
