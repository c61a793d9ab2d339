import type { Offer } from '@/api/records/offer';
import type { InsurancePlan } from '@/api/records/payments';
import type { Ride } from '@/api/records/ride';
import { textSchema } from '@/forms/schemas/rules';
import { z } from 'zod';

/** Household moves have no insurance step: they are insured outside the app. */
export function hasInsurance({ environment }: Pick<Ride, 'environment'>): boolean {
  return environment !== 'relocation';
}

/** The plan chosen in the select. Ignored unless the paid insurance is selected. */
export interface ChosenInsurance extends Omit<InsurancePlan, 'id'> {
  id: number | string;
}

export interface InsuranceStepValues {
  isPaidInsuranceSelected: boolean;
  insurance?: ChosenInsurance;
}

/** The paid plan of the offer. Read this instead of the form, because another device may have changed the choice. */
export function getPaidInsurance({ insurance }: Pick<Offer, 'insurance'>): Offer['insurance'] {
  return insurance?.code ? insurance : undefined;
}

/** Tells the insurances apart, the free one included. */
export function getInsuranceCode(offer: Pick<Offer, 'insurance'>): number | string {
  return getPaidInsurance(offer)?.code ?? 'free';
}

export function getInsuranceStepDefaultValues(offer: Pick<Offer, 'insurance'>): InsuranceStepValues {
  const insurance = getPaidInsurance(offer);
  if (!insurance) return { isPaidInsuranceSelected: false };
  const { code: id, max, price } = insurance;
  return { isPaidInsuranceSelected: true, insurance: { id, max, price } };
}

export const getInsuranceStepSchema = () =>
  z.discriminatedUnion('isPaidInsuranceSelected', [
    z.object({
      isPaidInsuranceSelected: z.literal(true),
      insurance: z.object({ id: textSchema, max: z.number(), price: z.number() }),
    }),
    z.object({ isPaidInsuranceSelected: z.literal(false), insurance: z.unknown() }),
  ]);
