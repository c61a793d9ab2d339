export enum PublishRideType {
  Regular = 'regular',
  PrePaid = 'prePaid',
}

export enum PublishRideStep {
  Kind = 'kind',
  Package = 'package',
  Route = 'route',
  Validation = 'validation',
  RelocationVolume = 'relocationVolume',
  RelocationRoute = 'relocationRoute',
  RelocationFormula = 'relocationFormula',
  RelocationValidation = 'relocationValidation',
}

export interface PublishRideDraft {
  /** The values of each step's form, as the publishing wizard hands them over. */
  steps?: Partial<Record<PublishRideStep, unknown>>;
  hasBeenPublished?: boolean;
  /** When a step was last saved, in milliseconds since the epoch. */
  updatedAt?: number;
}

export interface PublishingSlice {
  drafts: Record<PublishRideType, PublishRideDraft | null>;
  setPublishRideDraftStepData(step: {
    rideType: PublishRideType;
    stepId: PublishRideStep;
    data: unknown;
  }): void;
  markPublishRideDraftAsPublished(rideType: PublishRideType): void;
  removePublishRideDraft(rideType: PublishRideType): void;
}

export function createPublishingSlice(
  set: (update: (state: PublishingSlice) => Partial<PublishingSlice>) => void,
): PublishingSlice {
  const setDraft = (
    rideType: PublishRideType,
    getDraft: (draft: PublishRideDraft | null) => PublishRideDraft | null,
  ) => set(({ drafts }) => ({ drafts: { ...drafts, [rideType]: getDraft(drafts[rideType]) } }));

  return {
    drafts: { [PublishRideType.Regular]: null, [PublishRideType.PrePaid]: null },
    setPublishRideDraftStepData: ({ rideType, stepId, data }) =>
      setDraft(rideType, (draft) => ({
        ...draft,
        steps: { ...draft?.steps, [stepId]: data },
        updatedAt: Date.now(),
      })),
    markPublishRideDraftAsPublished: (rideType) =>
      setDraft(rideType, (draft) => ({ ...draft, hasBeenPublished: true })),
    removePublishRideDraft: (rideType) => setDraft(rideType, () => null),
  };
}
