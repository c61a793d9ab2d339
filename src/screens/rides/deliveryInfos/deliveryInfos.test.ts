import type { Offer } from '@/api/records/offer';
import type { Ride } from '@/api/records/ride';
import type { RideDeliveryInfos } from '@/api/records/rideDeliveryInfos';
import '@/i18n/signedInTexts';
import { getTranslate } from '@/i18n/translate';
import { buildShortAvailabilityTime } from './buildShortAvailabilityTime';
import { getManHandlingFromRide } from './getPickupDeliverySmallInfos';
import {
  getDefaultDeliveryInfosData,
  getOwnerPickupDeliveryInfosData,
  getRiderDeliveryInfosData,
} from './getViewersDeliveryInfos';
import type { PickupDeliverySectionData } from './types';

const publicRide = {
  owner_status: 'sender',
  is_automatic: false,
  from_address_postal_code: '75001',
  from_address_city: 'Paris',
  to_address_postal_code: '69001',
  to_address_city: 'Lyon',
  ride_delivery_options: [],
} as unknown as Ride;

const deliveryInfos: RideDeliveryInfos = {
  from_address: '1 rue Haute',
  from_postal_code: '75011',
  from_city: 'Paris',
  from_contact_name: 'Sophie',
  from_contact_phone: '06 01',
  from_extra_information: 'Code 12',
  to_address: '2 rue Basse',
  to_postal_code: '69003',
  to_city: 'Lyon',
  to_contact_name: 'Paul',
  to_contact_phone: '06 02',
};

const offer = {
  pickup_slot: { date: '2026-03-05', slot: 'morning' },
  deposit_slot: null,
} as unknown as Offer;

/** The content of a section in one line. */
function summarize({
  addressTitle,
  addressSubTitle,
  allowAddressCopy,
  slot,
  contactInfos,
  additionalInfos,
}: PickupDeliverySectionData) {
  const contact = contactInfos && `${contactInfos.name}${contactInfos.showActions ? ' ☎' : ''}`;
  return [addressTitle, addressSubTitle, allowAddressCopy && 'copy', slot, contact, additionalInfos]
    .filter(Boolean)
    .join(', ');
}

test.each([
  ['objects', false, 0],
  ['objects', true, undefined],
  ['relocation', false, undefined],
] as const)(
  '%s, with help asked for: %s, are handed over at level %s by default',
  (environment, needsHelp, level) => {
    const ride = { ...publicRide, environment, from_need_help: needsHelp };
    expect(getDefaultDeliveryInfosData(ride).pickup.smallInfos?.manHandling).toBe(level);
  },
);

test('visitors see only the towns', () => {
  const { pickup, delivery } = getDefaultDeliveryInfosData(publicRide);
  expect([summarize(pickup), summarize(delivery)]).toEqual(['75001 Paris', '69001 Lyon']);
});

test.each<[string, Partial<Ride>, boolean, string, string]>([
  ['published', {}, true, '75011 Paris, Sophie (vous), Code 12', '69003 Lyon, Paul ☎'],
  ['published', {}, false, '75001 Paris', '69001 Lyon'],
  [
    'published',
    { is_automatic: true, owner_status: 'recipient' },
    true,
    '75011 Paris, 1 rue Haute, Sophie ☎, Code 12',
    '69003 Lyon, 2 rue Basse, Paul (vous)',
  ],
  ['waiting_for_payment', {}, true, '75011 Paris, Sophie (vous), Code 12', '69003 Lyon, Paul ☎'],
  [
    'in_progress',
    {},
    true,
    '75011 Paris, 1 rue Haute, copy, morning, Sophie (vous), Code 12',
    '69003 Lyon, 2 rue Basse, copy, Paul ☎',
  ],
  [
    'completed',
    {},
    true,
    '75011 Paris, 1 rue Haute, morning, Sophie (vous), Code 12',
    '69003 Lyon, 2 rue Basse, Paul ☎',
  ],
])(
  'what the owner of a ride that is %s sees, with %j, delivery information loaded: %s',
  (state, fields, isInformed, from, to) => {
    const { pickup, delivery } = getOwnerPickupDeliveryInfosData({
      ride: { ...publicRide, ...fields, state: state as Ride['state'] },
      deliveryInfos: isInformed ? deliveryInfos : undefined,
      offer,
      t: getTranslate('commons'),
    });
    expect([summarize(pickup), summarize(delivery)]).toEqual([from, to]);
  },
);

test.each<[Ride['state'], boolean, string, string]>([
  ['waiting_for_payment', false, '75001 Paris', '69001 Lyon'],
  [
    'in_progress',
    true,
    '75011 Paris, 1 rue Haute, copy, morning, Sophie ☎, Code 12',
    '69003 Lyon, 2 rue Basse, copy, Paul ☎',
  ],
  ['completed', false, '75001 Paris, morning', '69001 Lyon'],
  ['published', true, '75011 Paris, Code 12', '69003 Lyon'],
])(
  'what the carrier of a ride that is %s sees, delivery information loaded: %s',
  (state, isInformed, from, to) => {
    const { pickup, delivery } = getRiderDeliveryInfosData({
      ride: { ...publicRide, state },
      deliveryInfos: isInformed ? deliveryInfos : undefined,
      offer,
    });
    expect([summarize(pickup), summarize(delivery)]).toEqual([from, to]);
  },
);

test.each([
  ['handling_2', 2, undefined],
  ['handling_0', 0, undefined],
  ['handling_3', undefined, undefined],
  ['handling_1_2', undefined, undefined],
])('the option %s of the pick-up is handling level %s', (title, from, to) => {
  for (const flags of [
    { applicable_on_pickup: true },
    { applicable_on_from: true, applicable_on_to: false },
  ]) {
    const option = { delivery_option: { category: 'handling', title }, ...flags };
    const ride = { ...publicRide, ride_delivery_options: [option] } as unknown as Ride;
    expect(getManHandlingFromRide({ ride, kind: 'from' })).toBe(from);
    expect(getManHandlingFromRide({ ride, kind: 'to' })).toBe(to);
  }
});

test.each([
  [{ slot: 'morning', startTime: '2026-03-05T09:00', endTime: '2026-03-05T12:00' }, 'Matin'],
  [{ startTime: '2026-03-05T09:00', endTime: '2026-03-05T12:00' }, '09h - 12h'],
  [{ startTime: '2026-03-05T09:00' }, ''],
] as const)('the time of %j is "%s"', (availability, text) => {
  expect(buildShortAvailabilityTime({ ...availability, t: getTranslate('rides') })).toBe(text);
});
