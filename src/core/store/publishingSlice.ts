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
  /** When the first step of the draft was saved, in milliseconds since 1970. */
  updatedAt?: number;
  /** The values of the steps when the draft was last sent to the server. */
  sentSteps?: PublishRideDraft['steps'];
  /** The ride that an earlier try has created. The next try updates it to the current values. */
  rideId?: number;
}

/** Drafts are stored by ride type and user id. Earlier versions of the app stored them without the user id. */
type DraftKey = PublishRideType | `${PublishRideType}-${number}`;

export interface PublishingSlice {
  drafts: Record<PublishRideType, PublishRideDraft | null> &
    Partial<Record<DraftKey, PublishRideDraft | null>>;
  setPublishRideDraftStepData(step: {
    rideType: PublishRideType;
    stepId: PublishRideStep;
    data: unknown;
  }): void;
  /** Stores what the server has received of the draft. */
  notePublishRideDraft(rideType: PublishRideType, news: Pick<PublishRideDraft, 'sentSteps' | 'rideId'>): void;
  markPublishRideDraftAsPublished(rideType: PublishRideType): void;
  removePublishRideDraft(rideType: PublishRideType): void;
}

type DraftsAndUser = Pick<PublishingSlice, 'drafts'> & Pick<AuthenticationSlice, 'profile'>;

/**
 * The draft of the signed-in user. A draft without a user id counts as theirs, and gets their id with the next
 * change.
 */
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
