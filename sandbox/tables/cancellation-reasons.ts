export interface CancellationReason {
  id: string;
  label: string;
  canRepublish: boolean;
  canDelete: boolean;
  /** Whether the carrier gets half of their share if the cancellation comes on the pickup day or later. */
  compensatesCarrier: boolean;
}

const NO_NEWS_FROM_CARRIER = "Je n'ai plus de nouvelles du transporteur";
const CARRIER_CANNOT = 'Le transporteur ne peut plus effectuer la livraison';
const NO_AGREEMENT_WITH_CARRIER = 'Je ne me suis pas entendu avec le transporteur';
const OWNER_NEEDS_NONE = "Je n'ai plus besoin de la livraison";
const I_CANNOT = 'Je ne peux plus effectuer la livraison';
const OTHER_DUE_TO_OWNER = "Autre raison liée à l'expéditeur";

export const OWNER_REASONS = readReasons([
  ['no_news_from_rider', NO_NEWS_FROM_CARRIER, 'republish', 'delete'],
  ['rider_cannot_ride_anymore', CARRIER_CANNOT, 'republish', 'delete'],
  ['i_did_not_agree_with_rider', NO_AGREEMENT_WITH_CARRIER, 'republish'],
  ['i_do_not_need_delivery', OWNER_NEEDS_NONE, 'delete', 'late'],
  ['other_due_to_rider', 'Autre raison liée au transporteur', 'delete'],
]);

export const CARRIER_REASONS = readReasons([
  ['no_news_from_ride_owner', "Je n'ai plus de nouvelles de l'expéditeur", 'delete', 'late'],
  ['can_not_ride_anymore', I_CANNOT, 'delete'],
  ['i_did_not_agree_with_ride_owner', "Je ne me suis pas entendu avec l'expéditeur", 'delete'],
  ['ride_owner_does_not_need_delivery', "L'expéditeur n'a plus besoin de la livraison", 'delete', 'late'],
  ['other_due_to_ride_owner', OTHER_DUE_TO_OWNER, 'delete', 'late'],
]);

export const PREPAID_OWNER_REASONS = readReasons([
  ['auto/no_news_from_rider', NO_NEWS_FROM_CARRIER, 'republish'],
  ['auto/rider_cannot_ride_anymore', CARRIER_CANNOT, 'republish'],
  ['auto/i_want_to_cancel_with_rider', NO_AGREEMENT_WITH_CARRIER, 'republish'],
  ['auto/i_do_not_need_delivery', OWNER_NEEDS_NONE, 'delete', 'late'],
]);

export const PREPAID_CARRIER_REASONS = readReasons([
  ['auto/can_not_ride_anymore', I_CANNOT, 'delete'],
  ['auto/other_due_to_ride_owner', OTHER_DUE_TO_OWNER, 'delete'],
]);

type Row = [id: string, label: string, ...marks: ('republish' | 'delete' | 'late')[]];

function readReasons(rows: Row[]): CancellationReason[] {
  return rows.map(([id, label, ...marks]) => ({
    id,
    label,
    canRepublish: marks.includes('republish'),
    canDelete: marks.includes('delete'),
    compensatesCarrier: marks.includes('late'),
  }));
}
