import { getAnswerDeadline, getAnsweringPartyAmount, getCancellationDescriptionKey } from './answerRules';

test.each([
  [
    { isOwner: true, isLate: true, action: 'validate' },
    'confirm.modalContents.asRideOwnerPartRefundForRider',
  ],
  [{ isOwner: true, isLate: false, action: 'validate' }, 'confirm.modalContents.asRideOwnerNoRefundForRider'],
  [{ isOwner: false, isLate: true, action: 'validate' }, 'confirm.modalContents.asRider'],
  [{ isOwner: true, isLate: true, action: 'contest' }, 'contest.modalContents.asRideOwner'],
  [{ isOwner: false, isLate: false, action: 'contest' }, 'contest.modalContents.asRider'],
] as const)('the answer %j is explained by the text %s', (answer, key) => {
  expect(getCancellationDescriptionKey(answer)).toBe(key);
});

test('missing amounts count as 0', () => {
  const amounts = {
    ride_owner_refund_amount: 975,
    ride_owner_refund_fees: 25,
    rider_compensation_amount: 400,
  };
  expect([true, false].map((isOwner) => getAnsweringPartyAmount(isOwner, amounts))).toEqual([9.5, 4]);
  expect(getAnsweringPartyAmount(true, {})).toBe(0);
});

test('the deadline of an answer is a number of hours after the cancellation', () => {
  const reason = { humanize_cancel_reason: '', validation_time: 72 };
  const start = '2026-03-02T14:30:00+01:00';
  expect(getAnswerDeadline({ waiting_validation_at: start, reason })).toEqual(
    new Date('2026-03-05T14:30:00+01:00'),
  );
  expect(getAnswerDeadline({ waiting_validation_at: null, reason })).toBeUndefined();
});
