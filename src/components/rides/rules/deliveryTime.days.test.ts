import '@/i18n/signedInTexts';
import { getTranslate } from '@/i18n/translate';
import { getDeliveryTimeTranslation } from './getDeliveryTimeTranslation';
import { isRideUrgent } from './urgency';

afterEach(() => jest.useRealTimers());

test.each([
  ['2026-03-02', true, "À livrer aujourd'hui"],
  ['2026-03-02T23:59:59+01:00', true, "À livrer aujourd'hui"],
  ['2026-03-03T00:00:00+01:00', true, "À livrer d'ici demain"],
  ['2026-03-04T23:59:59+01:00', true, 'À livrer avant le 04/03'],
  ['2026-03-05T00:00:00+01:00', false, 'À livrer entre le 01/03 et le 05/03'],
  ['2026-03-02T07:00:00+01:00', false, 'À livrer entre le 01/03 et le 02/03'],
])('on Monday the 2nd at ten, a pick-up until %s is urgent: %s', (end, isUrgent, text) => {
  jest.useFakeTimers({ now: new Date('2026-03-02T10:00') });
  const ride = { from_pickup_date: '2026-03-01T00:00:00+01:00', to_pickup_date: end };
  expect(isRideUrgent(ride)).toBe(isUrgent);
  expect(getDeliveryTimeTranslation({ ride, t: getTranslate('rides', 'commons.deliveryTime') })).toBe(text);
});

test('a pick-up that is due today in France is due today in all time zones', () => {
  jest.useFakeTimers({ now: new Date('2026-03-02T22:30:00Z') });
  const ride = { from_pickup_date: '2026-03-01', to_pickup_date: '2026-03-02' };
  expect(getDeliveryTimeTranslation({ ride, t: getTranslate('rides', 'commons.deliveryTime') })).toBe(
    "À livrer aujourd'hui",
  );
});
