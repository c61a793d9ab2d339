import { getInformOfArrivalDelaysData, getPhoneNumber } from './arrivalNotice';

test('delays are written in hours and minutes', () => {
  expect(Object.values(getInformOfArrivalDelaysData()).map(({ label }) => label)).toEqual([
    '15 minutes',
    '30 minutes',
    '1 heure',
    '1 heure 30 minutes',
    '2 heures',
  ]);
});

test.each([
  ['waiting_for_pick_up', '01'],
  ['to_pick_up', '01'],
  ['picked_up', '02'],
  ['to_deliver', '02'],
  [null, undefined],
] as const)('in the state %s the number to write to is %s', (state, phoneNumber) => {
  expect(getPhoneNumber(state, { from_contact_phone: '01', to_contact_phone: '02' })).toBe(phoneNumber);
  expect(getPhoneNumber(state, undefined)).toBeUndefined();
});
