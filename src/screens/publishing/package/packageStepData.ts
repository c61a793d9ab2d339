import { FORMATS, WEIGHTS } from '@/api/enumerations/objects';
import { getNumberSchema, textSchema } from '@/forms/schemas/rules';
import type { Translate } from '@/i18n/types';
import { z } from 'zod';
import type { PackageStepObject } from '../stepsValues';

const MAX_PHOTOS = 5;

/** Returns the initial values of the step, with one empty object. Each added object begins with the same values. */
export function getPackageStepDefaultValues(): { objects: PackageStepObject[] } {
  return { objects: [{ quantity: 1, title: '', knowExactDimensions: true, knowExactWeight: true }] };
}

export function getPackageStepSchema({ t }: { t: Translate<'form'> }) {
  return z.object({ objects: z.array(getObjectSchema(t)).min(1) });
}

/** Checks the exact sizes or the size class, and the exact weight or its class, as the switches say. */
function getObjectSchema(t: Translate<'form'>) {
  const amountSchema = z.number(t('mustBeNumber')).gt(0, t('mustBeNumber'));
  const dimensionsSchema = z.object({ length: amountSchema, width: amountSchema, height: amountSchema });

  return z
    .object({
      quantity: amountSchema,
      title: textSchema,
      images: z
        .array(z.looseObject({ uri: z.string() }))
        .max(
          MAX_PHOTOS,
          t('captureOrPickImageModal.actions.pickImageFromLibraryButton.max5Pictures', { ns: 'commons' }),
        )
        .nullish(),
    })
    .and(
      z.discriminatedUnion('knowExactDimensions', [
        z.object({
          knowExactDimensions: z.literal(true),
          dimensions: z.preprocess((value: unknown) => value ?? {}, dimensionsSchema),
        }),
        z.object({ knowExactDimensions: z.literal(false), format: z.enum(FORMATS) }),
      ]),
    )
    .and(
      z.discriminatedUnion('knowExactWeight', [
        z.object({
          knowExactWeight: z.literal(true),
          exactWeight: getNumberSchema({ min: 1, max: 1000 }),
        }),
        z.object({ knowExactWeight: z.literal(false), weight: z.enum(WEIGHTS) }),
      ]),
    );
}
