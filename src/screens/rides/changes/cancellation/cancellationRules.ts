import type { CancellationReason } from '@/api/records/offerCancellation';

/** The sheets that ask for a confirmation. `republish-or-refund` comes before one of them. */
export type ConfirmationSheet =
  'rider-cancellation' | 'remove-ride' | 'prepaid-cancellation' | 'confirm-refund' | 'confirm-republish';
type CancellationSheet = ConfirmationSheet | 'republish-or-refund';

interface Choice {
  isRideOwner: boolean;
  reason: CancellationReason;
}

/** The sheet that opens for a reason, first match wins. */
export function getCancellationSheet({ isRideOwner, reason }: Choice): CancellationSheet {
  if (!isRideOwner) return 'rider-cancellation';
  if (reason.id === 'i_do_not_need_delivery') return 'remove-ride';
  if (reason.id.includes('auto/')) return 'prepaid-cancellation';
  if (!reason['can_republish_ride?']) return 'confirm-refund';
  return reason['can_delete_ride?'] ? 'republish-or-refund' : 'confirm-republish';
}

/** Returns in euros what the party that cancels gets: an owner's refund or a carrier's compensation. */
export function getRefundAmount({ isRideOwner, reason }: Choice): number {
  const cents = isRideOwner
    ? reason.ride_owner_refund_amount - reason.ride_owner_refund_fees
    : reason.rider_compensation_amount - reason.rider_compensation_fees;
  return cents / 100;
}

/** Whether the owner may contest the cancellation of a carrier, which the marketplace's team then decides. */
export function getCanBeContested({ id, is_late }: Pick<CancellationReason, 'id' | 'is_late'>): boolean {
  return !id.includes('can_not_ride_anymore') && id !== 'i_did_not_agree_with_ride_owner' && is_late;
}

const REASONS_DUE_TO_CARRIER: string[] = [
  'auto/no_news_from_rider',
  'auto/rider_cannot_ride_anymore',
  'auto/i_want_to_cancel_with_rider',
] satisfies CancellationReason['id'][];

/** The texts for the cancellation of a prepaid ride, first match wins. */
export function getPrePaidCancellationTranslationKey(reason: CancellationReason) {
  if (reason['can_republish_ride?'] && REASONS_DUE_TO_CARRIER.includes(reason.id))
    return 'prepaidCancellationModal';
  if (reason.id === 'auto/i_do_not_need_delivery' && reason.is_late)
    return 'prepaidLateDeleteCancellationModal';
  return 'prepaidDeleteCancellationModal';
}

/** Whether a cancelled ride is published again or deleted. The server decides if both are undefined. */
interface RideOutcome {
  republishRide?: boolean;
  deleteRide?: boolean;
}

/** Asks the server for what the sheet has announced: to republish the ride or to delete it, never both. */
export function getRideOutcome(sheet: ConfirmationSheet, reason: CancellationReason): RideOutcome {
  if (sheet === 'remove-ride' || sheet === 'confirm-refund') return { deleteRide: true };
  const republishesRide =
    sheet === 'prepaid-cancellation'
      ? getPrePaidCancellationTranslationKey(reason) === 'prepaidCancellationModal'
      : sheet === 'confirm-republish' || reason['can_republish_ride?'];
  return republishesRide
    ? { republishRide: true }
    : { republishRide: false, deleteRide: reason['can_delete_ride?'] };
}
