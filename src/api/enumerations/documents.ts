export const MANGOPAY_TYPES = [
  'IDENTITY_PROOF',
  'ARTICLES_OF_ASSOCIATION',
  'REGISTRATION_PROOF',
  'DRIVING_LICENCE',
  'PRO_INSURANCE',
] as const;
export type MangopayType = (typeof MANGOPAY_TYPES)[number];

export const IDENTITY_PROOF_TYPES = ['ci', 'driving_licence', 'passport', 'residence_permit'] as const;
export type IdentityProofType = (typeof IDENTITY_PROOF_TYPES)[number];

export const DOCUMENT_STATES = [
  'new',
  'created',
  'succeeded',
  'failed',
  'asked',
  'expired',
  'invalidated',
] as const;
export type DocumentState = (typeof DOCUMENT_STATES)[number];

export const DENIED_REASONS = [
  'incomplete',
  'unreadable',
  'do_not_match_user_data',
  'not_accepted',
  'expired',
  'has_expired',
  'missing',
  'underage_person',
  'falsified',
  'out_of_date',
  'other',
  'specific_case',
] as const;
export type DeniedReason = (typeof DENIED_REASONS)[number];

export const UBO_DECLARATION_STATES = [
  'new',
  'enqueued',
  'created',
  'asked',
  'validated',
  'refused',
  'incompleted',
] as const;
export type UboDeclarationState = (typeof UBO_DECLARATION_STATES)[number];
