import { optionalTextSchema } from '@/forms/schemas/rules';
import { z } from 'zod';
import { getInsuranceStepSchema } from '../../booking/insurance/insuranceStepData';
import { isPrepaid, type StepSurroundings } from '../isPrepaid';
import type { PublishValidationStepValues } from '../stepsValues';

export const getValidationStepDefaultValues = (
  surroundings: StepSurroundings,
): PublishValidationStepValues => ({
  needToTravelWithObjects: false,
  ...(isPrepaid(surroundings) && { isPaidInsuranceSelected: false }),
});

export function getValidationStepSchema(surroundings: StepSurroundings) {
  const schema = z.object({
    proposal: z.number(),
    needToTravelWithObjects: z.boolean(),
    complementaryInfos: optionalTextSchema,
  });
  return isPrepaid(surroundings) ? schema.and(getInsuranceStepSchema()) : schema;
}

/** The usual range of offers for a standard price, in cents. */
export function getOfferSuggestedPrices(base: number) {
  const toWholeEuros = (cents: number) => Math.ceil(cents / 100) * 100;
  return { min: toWholeEuros(base * 0.6), max: toWholeEuros(base * 2), base };
}

/** How much cheaper than competitors a ride is, in percent, by the size class of its content. */
export const PERCENT_DIFFERENCE_FROM_COMPETITORS = { l: 65, xl: 80, xxl: 85 } as const;
