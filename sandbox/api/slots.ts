import { toFrenchDateTime, toFrenchDay } from '../clock';
import { type Fields, toFields, toText, toTextOrNull } from '../http/fields';
import { INVALID, invalidFields } from '../refusals';
import type { OfferSlot } from '../store/records';

const PARTS_OF_DAY = ['morning', 'afternoon', 'evening', 'all_day'] as const;

/** Reads a pickup or delivery slot. Its date may be midnight in the sender's time zone: keep the French day. */
export function readSlot(fields: Fields, name: string): OfferSlot | null {
  if (fields[name] == null) return null;
  const { date, slot, start_time, end_time } = toFields(fields[name]);
  const moment = new Date(toText(date));
  if (Number.isNaN(moment.getTime())) throw invalidFields({ [`${name}.date`]: INVALID });
  return {
    date: toFrenchDateTime(toFrenchDay(moment), '00:00:00'),
    slot: PARTS_OF_DAY.find((part) => part === slot) ?? null,
    start_time: toTextOrNull(start_time),
    end_time: toTextOrNull(end_time),
  };
}
