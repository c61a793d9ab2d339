import type { CancellationReason } from '@/api/records/offerCancellation';
import {
  getCanBeContested,
  getCancellationSheet,
  getRefundAmount,
  getRideOutcome,
} from './cancellationRules';

const createReason = (id: CancellationReason['id'], marks = ''): CancellationReason => ({
  id,
  humanize_cancel_reason: '',
  is_late: marks.includes('late'),
  'can_republish_ride?': marks.includes('republish'),
  'can_delete_ride?': marks.includes('delete'),
  ride_owner_refund_amount: 900,
  ride_owner_refund_fees: 50,
  rider_compensation_amount: 1000,
  rider_compensation_fees: 125,
});

const REPUBLISH = { republishRide: true };
const DELETE = { deleteRide: true };

test.each<[id: CancellationReason['id'], marks: string, sheet: string, outcome: object | null]>([
  ['i_do_not_need_delivery', 'delete', 'remove-ride', DELETE],
  ['i_do_not_need_delivery', 'republish delete late', 'remove-ride', DELETE],
  [
    'auto/i_do_not_need_delivery',
    'delete',
    'prepaid-cancellation',
    { republishRide: false, deleteRide: true },
  ],
  [
    'auto/i_do_not_need_delivery',
    'republish delete late',
    'prepaid-cancellation',
    { republishRide: false, deleteRide: true },
  ],
  ['auto/no_news_from_rider', 'republish', 'prepaid-cancellation', REPUBLISH],
  ['auto/no_news_from_rider', 'republish delete', 'prepaid-cancellation', REPUBLISH],
  ['other_due_to_rider', '', 'confirm-refund', DELETE],
  ['no_news_from_rider', 'republish delete', 'republish-or-refund', null],
  ['i_did_not_agree_with_rider', 'republish', 'confirm-republish', REPUBLISH],
])('for an owner, the reason %s (%s) opens the sheet %s', (id, marks, expected, outcome) => {
  const reason = createReason(id, marks);
  const sheet = getCancellationSheet({ isRideOwner: true, reason });
  expect(sheet).toBe(expected);
  if (sheet !== 'republish-or-refund') expect(getRideOutcome(sheet, reason)).toEqual(outcome);
});

test('a carrier gets one sheet for all reasons, and a ride that can be republished is not deleted', () => {
  const reason = createReason('i_do_not_need_delivery', 'republish delete');
  expect(getCancellationSheet({ isRideOwner: false, reason })).toBe('rider-cancellation');
  expect(getRideOutcome('rider-cancellation', reason)).toEqual(REPUBLISH);
});

test.each<[CancellationReason['id'], string, boolean]>([
  ['other_due_to_ride_owner', 'late', true],
  ['other_due_to_ride_owner', '', false],
  ['auto/can_not_ride_anymore', 'late', false],
  ['i_did_not_agree_with_ride_owner', 'late', false],
])('whether the owner may contest the reason %s (%s)', (id, marks, canBeContested) => {
  expect(getCanBeContested(createReason(id, marks))).toBe(canBeContested);
});

test('refund and compensation are shown without the fees, and without trailing zeros', () => {
  const reason = createReason('no_news_from_rider');
  expect([true, false].map((isRideOwner) => String(getRefundAmount({ isRideOwner, reason })))).toEqual([
    '8.5',
    '8.75',
  ]);
});
