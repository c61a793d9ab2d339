import { applicationStore, useApplicationStore } from '@/core/applicationStore';
import {
  getPublishRideDraft,
  type PublishRideDraft,
  PublishRideStep,
  type PublishRideType,
} from '@/core/store/publishingSlice';
import { completeByDefaults } from '@/forms/wizard/stepValues';
import type { StepsValues, WizardData } from '@/forms/wizard/types';
import { getTranslate } from '@/i18n/translate';
import { keptPhotos } from '@/platform/kept-photos';
import type { PickedImage } from '@/platform/picked-images';
import type { RidePhotoValue, RideStepsValues } from './stepsValues';

interface RideDraft extends Omit<PublishRideDraft, 'steps' | 'sentSteps'> {
  steps?: RideStepsValues;
  sentSteps?: RideStepsValues;
}

export function useDraft({ rideType }: { rideType: PublishRideType }): RideDraft | null {
  return useApplicationStore((state) => getPublishRideDraft(state, rideType)) as RideDraft | null;
}

export function getDraft(rideType: PublishRideType): RideDraft | null {
  return getPublishRideDraft(applicationStore.getState(), rideType) as RideDraft | null;
}

/** The step at which a draft is resumed: its last saved step, or the first invalid step before it. */
export function getInitialStep(
  data: WizardData,
  draft: RideDraft | null,
  rideType: `${PublishRideType}`,
): string {
  const steps = Object.keys(data);
  const stepsValues: StepsValues = draft?.hasBeenPublished ? {} : { ...draft?.steps };
  const isUnfinished = (step: string) => {
    const { getDefaultValues, getValidationSchema } = data[step]!;
    const surroundings = { stepsValues, screenParams: { step, rideType } };
    const values = completeByDefaults(stepsValues[step], getDefaultValues(surroundings));
    return !getValidationSchema({ t: getTranslate('form'), ...surroundings }).safeParse(values).success;
  };
  const lastStep = steps.findLast((step) => step in stepsValues) ?? steps[0]!;
  return steps.slice(0, steps.indexOf(lastStep)).find(isUnfinished) ?? lastStep;
}

function getNewPhotos({ package: content, relocationValidation }: RideStepsValues): PickedImage[] {
  const lists = [...(content?.objects.map(({ images }) => images) ?? []), relocationValidation?.images];
  return lists.flatMap((images) => images ?? []).filter((photo) => !('id' in photo)) as PickedImage[];
}

export const hasPhotos = (draft: RideDraft | null) => getNewPhotos(draft?.steps ?? {}).length > 0;

/** Replaces the new photos in the values by the copies that the app has kept, and counts the lost ones. */
export async function findPhotos(
  values: RideStepsValues,
): Promise<{ values: RideStepsValues; lostPhotos: number }> {
  const photos = getNewPhotos(values);
  const found = await Promise.all(photos.map(keptPhotos.find));
  const replace = (images: RidePhotoValue[] | null | undefined) =>
    images?.flatMap((photo) => ('id' in photo ? photo : (found[photos.indexOf(photo)] ?? [])));

  const { package: content, relocationValidation } = values;
  return {
    values: {
      ...values,
      ...(content && {
        package: {
          objects: content.objects.map((object) => ({ ...object, images: replace(object.images) })),
        },
      }),
      ...(relocationValidation && {
        relocationValidation: { ...relocationValidation, images: replace(relocationValidation.images) },
      }),
    },
    lostPhotos: found.filter((photo) => !photo).length,
  };
}

/**
 * Updates the `uri` of the new photos in a draft, which changes when the app restarts. Resolves with the number of
 * lost photos.
 */
export async function restoreDraftPhotos(rideType: PublishRideType): Promise<number> {
  const { values, lostPhotos } = await findPhotos(getDraft(rideType)?.steps ?? {});
  const { setPublishRideDraftStepData } = applicationStore.getState();
  for (const stepId of [PublishRideStep.Package, PublishRideStep.RelocationValidation] as const) {
    const data = values[stepId];
    if (data) setPublishRideDraftStepData({ rideType, stepId, data });
  }
  return lostPhotos;
}

/** Deletes kept photos that are in no draft of any user. */
export async function dropStrayPhotos(): Promise<void> {
  const drafts = Object.values(applicationStore.getState().drafts) as (RideDraft | null)[];
  await keptPhotos.dropOthers(drafts.flatMap((draft) => getNewPhotos(draft?.steps ?? {})));
}
