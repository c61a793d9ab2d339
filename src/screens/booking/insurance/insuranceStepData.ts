import type { Offer } from '@/api/records/offer';
import type { InsurancePlan } from '@/api/records/payments';
import type { Ride } from '@/api/records/ride';
import { textSchema } from '@/forms/schemas/rules';
import { z } from 'zod';

/** Household moves are insured elsewhere. */
export function hasInsurance({ environment }: Pick<Ride, 'environment'>): boolean {
  return environment !== 'relocation';
}

/** The plan of the select; it counts only while the paid insurance is chosen. */
export interface ChosenInsurance extends Omit<InsurancePlan, 'id'> {
  id: number | string;
}

export interface InsuranceStepValues {
  isPaidInsuranceSelected: boolean;
  insurance?: ChosenInsurance;
}

/** The plan that the owner pays for, if any: another device may have chosen since. */
export function getPaidInsurance({ insurance }: Pick<Offer, 'insurance'>): Offer['insurance'] {
  return insurance?.code ? insurance : undefined;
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
