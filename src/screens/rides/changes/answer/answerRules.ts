import type { CancellationContestationAction } from '@/api/enumerations/cancellations';
import type { OfferCancellation } from '@/api/records/offerCancellation';
import { addHours } from 'date-fns/addHours';

/** Returns in euros what the party that answers a cancellation gets: an owner's refund or a carrier's compensation. */
export function getAnsweringPartyAmount(
  isOwner: boolean,
  {
    ride_owner_refund_amount: refund = 0,
    ride_owner_refund_fees: refundFees = 0,
    rider_compensation_amount: compensation = 0,
    rider_compensation_fees: compensationFees = 0,
  }: Partial<OfferCancellation>,
): number {
  return (isOwner ? refund - refundFees : compensation - compensationFees) / 100;
}

/** The time until which the other party is asked to answer. The app does nothing when the time is up. */
export function getAnswerDeadline({
  waiting_validation_at: start,
  reason,
}: Pick<OfferCancellation, 'reason'> & { waiting_validation_at: string | null }): Date | undefined {
  return start ? addHours(new Date(start), reason.validation_time || 0) : undefined;
}

interface Answer {
  isOwner: boolean;
  isLate: boolean;
  action: CancellationContestationAction;
}

/** The text that explains an answer before it is given. */
export function getCancellationDescriptionKey({ isOwner, isLate, action }: Answer) {
  if (action === 'contest')
    return isOwner ? 'contest.modalContents.asRideOwner' : 'contest.modalContents.asRider';
  if (!isOwner) return 'confirm.modalContents.asRider';
  return isLate
    ? 'confirm.modalContents.asRideOwnerPartRefundForRider'
    : 'confirm.modalContents.asRideOwnerNoRefundForRider';
}
