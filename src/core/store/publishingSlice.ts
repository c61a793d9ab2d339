import type { AuthenticationSlice } from './authenticationSlice';

export const PublishRideType = {
  Regular: 'regular',
  PrePaid: 'prePaid',
} as const;
export type PublishRideType = (typeof PublishRideType)[keyof typeof PublishRideType];

export const PublishRideStep = {
  Kind: 'kind',
  Package: 'package',
  Route: 'route',
  Validation: 'validation',
  RelocationVolume: 'relocationVolume',
  RelocationRoute: 'relocationRoute',
  RelocationFormula: 'relocationFormula',
  RelocationValidation: 'relocationValidation',
} as const;
export type PublishRideStep = (typeof PublishRideStep)[keyof typeof PublishRideStep];

export interface PublishRideDraft {
  /** The values of each step's form, as the publishing wizard hands them over. */
  steps?: Partial<Record<PublishRideStep, unknown>>;
  hasBeenPublished?: boolean;
  /** When its first step was saved, in milliseconds since the epoch. */
  updatedAt?: number;
  /** What its steps held when it last went to the server. */
  sentSteps?: PublishRideDraft['steps'];
  /** The ride that has come of an earlier try, and is to become what the steps hold now. */
  rideId?: number;
}

/** A draft belongs to whoever began it. Those of earlier versions, under the bare type, have no owner. */
type DraftKey = PublishRideType | `${PublishRideType}-${number}`;

export interface PublishingSlice {
  drafts: Record<PublishRideType, PublishRideDraft | null> &
    Partial<Record<DraftKey, PublishRideDraft | null>>;
  setPublishRideDraftStepData(step: {
    rideType: PublishRideType;
    stepId: PublishRideStep;
    data: unknown;
  }): void;
  /** Remembers what has become of the draft on the server. */
  notePublishRideDraft(rideType: PublishRideType, news: Pick<PublishRideDraft, 'sentSteps' | 'rideId'>): void;
  markPublishRideDraftAsPublished(rideType: PublishRideType): void;
  removePublishRideDraft(rideType: PublishRideType): void;
}

type DraftsAndUser = Pick<PublishingSlice, 'drafts'> & Pick<AuthenticationSlice, 'profile'>;

/** The signed-in user's draft, or one without an owner, which becomes theirs as soon as they change it. */
export function getPublishRideDraft(
  { drafts, profile }: DraftsAndUser,
  rideType: PublishRideType,
): PublishRideDraft | null {
  return drafts[getDraftKey(profile, rideType)] ?? drafts[rideType];
}

function getDraftKey(profile: DraftsAndUser['profile'], rideType: PublishRideType): DraftKey {
  return profile ? `${rideType}-${profile.id}` : rideType;
}

export function createPublishingSlice(
  set: (update: (state: DraftsAndUser) => Partial<PublishingSlice>) => void,
): PublishingSlice {
  const setDraft = (
    rideType: PublishRideType,
    getDraft: (draft: PublishRideDraft | null) => PublishRideDraft | null,
  ) =>
    set((state) => ({
      drafts: {
        ...state.drafts,
        [rideType]: null,
        [getDraftKey(state.profile, rideType)]: getDraft(getPublishRideDraft(state, rideType)),
      },
    }));

  return {
    drafts: { [PublishRideType.Regular]: null, [PublishRideType.PrePaid]: null },
    setPublishRideDraftStepData: ({ rideType, stepId, data }) =>
      setDraft(rideType, (draft) => ({
        ...draft,
        steps: { ...draft?.steps, [stepId]: data },
        updatedAt: draft?.updatedAt ?? Date.now(),
      })),
    notePublishRideDraft: (rideType, news) => setDraft(rideType, (draft) => ({ ...draft, ...news })),
    markPublishRideDraftAsPublished: (rideType) =>
      setDraft(rideType, (draft) => ({ ...draft, hasBeenPublished: true })),
    removePublishRideDraft: (rideType) => setDraft(rideType, () => null),
  };
}
