import { applicationStore, useApplicationStore } from '@/core/applicationStore';
import {
  getPublishRideDraft,
  type PublishRideDraft,
  PublishRideStep,
  type PublishRideType,
} from '@/core/store/publishingSlice';
import type { WizardData } from '@/forms/wizard/types';
import { keptPhotos } from '@/platform/kept-photos';
import type { PickedImage } from '@/platform/picked-images/types';
import type { RidePhotoValue, RideStepsValues } from './stepsValues';

interface RideDraft extends Omit<PublishRideDraft, 'steps'> {
  steps?: RideStepsValues;
}

export function useDraft({ rideType }: { rideType: PublishRideType }): RideDraft | null {
  return useApplicationStore((state) => getPublishRideDraft(state, rideType)) as RideDraft | null;
}

export function getDraft(rideType: PublishRideType): RideDraft | null {
  return getPublishRideDraft(applicationStore.getState(), rideType) as RideDraft | null;
}

/** Where the draft was left: the last of its steps that the wizard still has, or the first of the wizard. */
export function getInitialStep(data: WizardData, draft: RideDraft | null): string {
  const steps = Object.keys(data);
  const savedSteps = draft?.hasBeenPublished ? {} : (draft?.steps ?? {});
  return steps.findLast((step) => step in savedSteps) ?? steps[0]!;
}

function getDraftPhotos({ steps }: RideDraft): PickedImage[] {
  const lists = [
    ...(steps?.package?.objects.map(({ images }) => images) ?? []),
    steps?.relocationValidation?.images,
  ];
  return lists.flatMap((images) => images ?? []).filter((photo) => !('id' in photo)) as PickedImage[];
}

export const hasPhotos = (draft: RideDraft | null) => draft !== null && getDraftPhotos(draft).length > 0;

/** Finds the photos of the draft, whose addresses hold only until the app ends. Resolves with how many have gone. */
export async function restoreDraftPhotos(rideType: PublishRideType): Promise<number> {
  const draft = getDraft(rideType);
  if (!draft?.steps) return 0;
  const photos = getDraftPhotos(draft);
  const found = await Promise.all(photos.map(keptPhotos.find));
  const restore = (images: RidePhotoValue[] | null | undefined) =>
    images?.flatMap((photo) => ('id' in photo ? photo : (found[photos.indexOf(photo)] ?? [])));

  const { package: content, relocationValidation } = draft.steps;
  const { setPublishRideDraftStepData } = applicationStore.getState();
  if (content) {
    const objects = content.objects.map((object) => ({ ...object, images: restore(object.images) }));
    setPublishRideDraftStepData({ rideType, stepId: PublishRideStep.Package, data: { objects } });
  }
  if (relocationValidation) {
    const data = { ...relocationValidation, images: restore(relocationValidation.images) };
    setPublishRideDraftStepData({ rideType, stepId: PublishRideStep.RelocationValidation, data });
  }
  return found.filter((photo) => !photo).length;
}

/** Deletes the photos of drafts that were dropped, whoever they belonged to. */
export async function dropStrayPhotos(): Promise<void> {
  const drafts = Object.values(applicationStore.getState().drafts) as (RideDraft | null)[];
  await keptPhotos.dropOthers(drafts.flatMap((draft) => (draft ? getDraftPhotos(draft) : [])));
}
