import { toFrenchDay } from '../clock';
import { INVALID, invalidFields, notPossible } from '../refusals';
import type { OfferRecord, OfferSlot } from '../store/records';
import type { Store } from '../store/store';
import { isOpen } from './offers';

const PARTS_OF_DAY: OfferSlot['slot'][] = ['morning', 'afternoon', 'evening', 'all_day'];

export function isSameSlot(a: OfferSlot, b: OfferSlot): boolean {
  return a.date === b.date && a.slot === b.slot && a.start_time === b.start_time && a.end_time === b.end_time;
}

/** Whether the delivery slot comes after the pickup slot. On the same day, compares hours or else parts of the day. */
export function isAfterPickup(deposit: OfferSlot, pickup: OfferSlot): boolean {
  if (deposit.date !== pickup.date) return new Date(deposit.date) > new Date(pickup.date);
  if (deposit.start_time && pickup.end_time) {
    return new Date(deposit.start_time) >= new Date(pickup.end_time);
  }
  return PARTS_OF_DAY.indexOf(deposit.slot) > PARTS_OF_DAY.indexOf(pickup.slot);
}

/** Sets the pickup slot that the owner has chosen and, optionally, the delivery slot. */
export function setSlots(
  store: Store,
  offer: OfferRecord,
  { pickup, deposit }: { pickup: OfferSlot | null; deposit: OfferSlot | null },
): void {
  if (!isOpen(offer)) throw notPossible();
  const today = toFrenchDay(store.clock.now());
  if (!pickup || getDay(pickup) < today) throw invalidFields({ 'pickup_slot.date': INVALID });
  if (deposit && getDay(deposit) < getDay(pickup)) throw invalidFields({ 'deposit_slot.date': INVALID });
  offer.pickup_slot = pickup;
  offer.deposit_slot = deposit;
}

/** The French day of a slot, with which its date-time begins. */
export function getDay({ date }: OfferSlot): string {
  return date.slice(0, 10);
}
