import { RELOCATION_PRICE_FORMULAS } from '@/api/enumerations/rides';
import { isDeepEqual } from '@/forms/isDeepEqual';
import { getNumberSchema, optionalTextSchema } from '@/forms/schemas/rules';
import type { Translate } from '@/i18n/types';
import { z } from 'zod';
import type { StepSurroundings } from '../isPrepaid';
import { transformRideStepsValuesToEstimateRidePayload } from '../payload/estimateRidePayload';
import { floorSchema, getDatesSchema, getPlacesSchema } from '../route/publishRouteStepData';
import type {
  RelocationRouteStepValues,
  RelocationValidationStepValues,
  RelocationVolumeStepValues,
  RideStepsValues,
} from '../stepsValues';

interface WithFormTexts {
  t: Translate<'form'>;
}

interface WithStepsValues {
  stepsValues: RideStepsValues;
}

export const getRelocationVolumeStepDefaultValues = (): RelocationVolumeStepValues => ({
  knowsVolume: false,
});

/** The volume is required only where it replaces the list of objects. */
export function getRelocationVolumeStepSchema({ t }: WithFormTexts) {
  return z.discriminatedUnion('knowsVolume', [
    z.object({
      knowsVolume: z.literal(true),
      volume: getNumberSchema().pipe(z.number().gt(0, t('positive'))),
    }),
    z.object({ knowsVolume: z.literal(false) }),
  ]);
}

export const getRelocationRouteStepDefaultValues = (): RelocationRouteStepValues => ({});

export function getRelocationRouteStepSchema({ t, ...surroundings }: StepSurroundings & WithFormTexts) {
  return getPlacesSchema({ t })
    .and(z.object({ fromFloor: floorSchema, toFloor: floorSchema }))
    .and(getDatesSchema({ t, ...surroundings }));
}

/** Refuses a price that was estimated for another move: an earlier step may have changed since. */
export function getRelocationFormulaStepSchema({ t, stepsValues }: WithFormTexts & WithStepsValues) {
  const formulaSchema = z
    .object({
      formula: z.enum(RELOCATION_PRICE_FORMULAS, t('required')),
      price: z.number().nullish(),
      move: z.looseObject({}).optional(),
    })
    .refine(
      ({ move }) => !move || isDeepEqual(move, transformRideStepsValuesToEstimateRidePayload(stepsValues)),
      t('required'),
    );
  return z.object({ priceFormula: z.preprocess((value: unknown) => value ?? {}, formulaSchema) });
}

export const getRelocationValidationStepDefaultValues = (): RelocationValidationStepValues => ({
  hasHeavyObjects: false,
});

export function getRelocationValidationStepSchema() {
  return z.object({
    images: z.array(z.looseObject({ uri: z.string().min(1) })).nullish(),
    hasHeavyObjects: z.boolean(),
    complementaryInfos: optionalTextSchema,
  });
}
