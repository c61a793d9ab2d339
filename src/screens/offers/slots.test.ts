import type { Slot } from '@/api/enumerations/offers';
import type { OfferSlot } from '@/api/records/offerSlot';
import '@/i18n/signedInTexts';
import { getTranslate } from '@/i18n/translate';
import { buildSelectItemFromAvailabilities, isDepositAfterPickUp, readSlot } from './slots';

const day = '2027-03-03T00:00:00';
const nextDay = '2027-03-04T00:00:00';
const part = (slot: Slot | null, date = day): OfferSlot => ({ date, slot, start_time: null, end_time: null });
const hours = (start: string, end: string): OfferSlot => ({
  date: day,
  slot: null,
  start_time: `2027-03-03T${start}:00`,
  end_time: `2027-03-03T${end}:00`,
});

test('slots are labelled by day and by part or hours, and sent as the ride has them', () => {
  const availabilities = [part('morning'), hours('08:00', '12:00'), part(null), part('morning')];
  const items = buildSelectItemFromAvailabilities({ availabilities, t: getTranslate('rides') });
  expect(Object.values(items).map(({ label }) => label)).toEqual([
    'Mer. 03 mars, matin.',
    'Mer. 03 mars, entre 08h et 12h',
    'Mer. 03 mars, toute la journée.',
  ]);
  expect(Object.keys(items).map(readSlot)).toEqual(availabilities.slice(0, 3));
});

test.each([
  ['the day before', part('morning', nextDay), part('evening'), false],
  ['the day after', part('evening'), part('morning', nextDay), true],
  ['in the same part', part('morning'), part('morning'), false],
  ['in an earlier part', part('afternoon'), part('morning'), false],
  ['in a later part', part('morning'), part('evening'), true],
  ['at any time after a part', part('evening'), part('all_day'), true],
  ['some time after any time', part('all_day'), part('evening'), false],
  ['at the hour of the pick-up', hours('09:00', '12:00'), hours('12:00', '14:00'), true],
  ['before the pick-up has ended', hours('09:00', '12:00'), hours('11:00', '14:00'), false],
  ['by hours before a part has ended', part('afternoon'), hours('09:00', '12:00'), false],
  ['by hours after a part', part('morning'), hours('14:00', '18:00'), true],
  ['in a part that hours reach into', hours('14:00', '16:00'), part('afternoon'), false],
  ['in a part after hours', hours('09:00', '12:00'), part('afternoon'), true],
  ['at any time after hours', hours('09:00', '12:00'), part('all_day'), true],
])('whether a delivery %s is possible', (_, pickup, deposit, isPossible) => {
  expect(isDepositAfterPickUp(JSON.stringify(deposit), JSON.stringify(pickup))).toBe(isPossible);
});
