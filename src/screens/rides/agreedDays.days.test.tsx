import type { Offer } from '@/api/records/offer';
import type { OfferSlot } from '@/api/records/offerSlot';
import type { Ride } from '@/api/records/ride';
import { ThemeProvider } from '@/components/theme/ThemeProvider';
import { getTheme } from '@/components/theme/theme';
import '@/i18n/signedInTexts';
import { getTranslate } from '@/i18n/translate';
import { render, screen } from '@testing-library/react-native';
import { getRouteStepDefaultValues } from '../booking/route/bookRouteStepData';
import { transformRouteStepValuesToOfferSlots } from '../booking/route/transformRouteStepValues';
import { buildSelectItemFromAvailabilities } from '../offers/slots';
import { getSmallRideDates } from '../ownRides/rules/getSmallRideDates';
import { PickupDeliveryInfosSection } from './deliveryInfos/PickupDeliveryInfosSection';

const t = getTranslate('rides');
const DAY = '2026-01-04T00:00:00+01:00';
const evening: OfferSlot = { date: DAY, slot: 'evening', start_time: null, end_time: null };
const hours: OfferSlot = {
  date: DAY,
  slot: null,
  start_time: '2026-01-04T08:00:00',
  end_time: '2026-01-04T12:00:00',
};

test("the ride's page shows the agreed day", () => {
  render(<PickupDeliveryInfosSection kind="pickup" date={DAY} slot="evening" />, {
    wrapper: ({ children }) => <ThemeProvider theme={getTheme(false)}>{children}</ThemeProvider>,
  });
  expect(screen.getByText('04 janv. Soirée')).toBeTruthy();
});

test('lists show the pick-up window, and the agreed days once a carrier is booked', () => {
  const window = { from_pickup_date: DAY, to_pickup_date: '2026-01-12T23:59:59+01:00' };
  const getDates = (state: Ride['state'], offer?: Pick<Offer, 'pickup_slot' | 'deposit_slot'>) =>
    getSmallRideDates({ ride: { ...window, state }, offer, t });

  expect(getDates('published')).toEqual(['04 janv. / 12 janv.']);
  expect(getDates('in_progress')).toEqual([]);
  expect(getDates('in_progress', { pickup_slot: evening, deposit_slot: hours })).toEqual([
    '04/01 Soirée',
    '04/01 08h - 12h',
  ]);
  expect(getDates('completed', { pickup_slot: null, deposit_slot: hours })).toEqual(['', '04/01 08h - 12h']);
  expect(getDates('completed', { pickup_slot: evening, deposit_slot: null })).toHaveLength(1);
});

test('the slots of a prepaid ride show the day that the sender has chosen', () => {
  const items = buildSelectItemFromAvailabilities({ availabilities: [evening], t });
  expect(Object.values(items)).toEqual([{ label: 'Dim. 04 janvier, soirée.' }]);
});

test('the booking wizard is prefilled with the agreed days and sends them unchanged', () => {
  const values = getRouteStepDefaultValues({
    offer: { pickup_slot: evening, deposit_slot: null } as Offer,
    deliveryInfos: null,
    ride: {} as Ride,
  });
  expect(values.start.date?.toDateString()).toBe('Sun Jan 04 2026');

  const { start, destination } = values;
  const chosen = { ...destination, date: new Date(2026, 0, 8) };
  expect(transformRouteStepValuesToOfferSlots({ start, destination: chosen })).toEqual({
    pickup_slot: { date: '2026-01-04T12:00:00.000Z', slot: 'evening' },
    deposit_slot: { date: '2026-01-08T12:00:00.000Z', slot: 'all_day' },
  });
  expect(transformRouteStepValuesToOfferSlots(values).deposit_slot).toBeNull();
});
