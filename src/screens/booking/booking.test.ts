import { PAYMENT_METHODS } from '@/api/enumerations/payments';
import type { DeliveryPoint } from '@/api/records/deliveryPoint';
import type { Offer } from '@/api/records/offer';
import type { AvailablePaymentMethod, CreditCard, PayInStatus } from '@/api/records/payments';
import type { RideDeliveryInfos } from '@/api/records/rideDeliveryInfos';
import type { User } from '@/api/records/user';
import { getTranslate } from '@/i18n/translate';
import { getInitialBookRideStepsValues } from './getInitialBookRideStepsValues';
import { getInsuranceStepDefaultValues } from './insurance/insuranceStepData';
import { transformTransactionsToPaymentStatus } from './outcome/transformTransactionsToPaymentStatus';
import { FRANCE_REGIONS } from './payment/franceRegions';
import {
  getIsPayButtonDisabled,
  getPaymentStepDefaultValues,
  getPaymentStepValidationSchema,
} from './payment/paymentStepData';
import { getShownMethods } from './payment/paymentMethods';
import { isCardDataAddress, isPaymentPageAddress } from './payment/providerAddresses';
import { getRouteStepDefaultValues, getRouteValidationSchema } from './route/bookRouteStepData';
import { transformRouteStepValuesToDeliveryInfos } from './route/transformRouteStepValues';
import { getAmountRows } from './summary/getAmountRows';

const t = getTranslate('form');

const OFFER = { price: 5000, fees: 500, price_to_pay: 5000, pickup_slot: null, deposit_slot: null } as Offer;

test('the insured person is prefilled with the user and both lines of the address', () => {
  const user = { firstname: 'Manon', birthdate: '1990-05-17', address1: '3 rue du Port', address2: 'Bât. B' };
  expect(getInitialBookRideStepsValues(user as User).summary?.insuredContactInfos).toMatchObject({
    firstName: 'Manon',
    birthDate: '1990-05-17',
    useCustomLocation: true,
    formattedLocation: { address: '3 rue du Port Bât. B', countryName: 'France' },
  });
  expect(getInitialBookRideStepsValues(null).summary?.insuredContactInfos).toMatchObject({
    birthDate: '',
    useCustomLocation: false,
  });
});

test('the insurance step is prefilled with the plan of the offer', () => {
  expect(getInsuranceStepDefaultValues(OFFER)).toEqual({ isPaidInsuranceSelected: false });
  const insurance = { code: 7, max: 1000, price: 2000 };
  expect(getInsuranceStepDefaultValues({ insurance })).toEqual({
    isPaidInsuranceSelected: true,
    insurance: { id: 7, max: 1000, price: 2000 },
  });
});

describe('the route step', () => {
  const savedPoint = {
    id: 7,
    title: 'Atelier',
    phone: '+33 6 12 34 56 78',
    extra_information: null,
    geo_point: { street_name: 'Rue du Moulin', postal_code: '69001', city: 'Lyon', lat: 45.7, lng: 4.8 },
  } as DeliveryPoint;
  const stored: RideDeliveryInfos = {
    from_address: '3 quai des Tanneurs',
    from_postal_code: '1000',
    from_city: 'Bruxelles',
    from_country: 'be',
    from_contact_name: 'Jeanne',
    from_contact_phone: '+32 470 12 34 56',
    from_lat: 50.85,
    from_lng: 4.35,
  };
  const ride = { from_delivery_point: savedPoint } as never;
  const open = (deliveryInfos: RideDeliveryInfos | null, offer = OFFER) =>
    getRouteStepDefaultValues({ offer, deliveryInfos, ride });

  test('addresses given for the delivery win over the saved address of the ride', () => {
    expect(open(null).start).toMatchObject({ name: 'Atelier', formattedLocation: { deliveryPointId: 7 } });
    expect(open(stored).start).toMatchObject({
      name: 'Jeanne',
      useCustomLocation: true,
      formattedLocation: { city: 'Bruxelles', countryName: 'Belgium (België)', deliveryPointId: null },
    });
    expect(open(null).destination).toMatchObject({ useCustomLocation: false, saveAddress: false });
  });

  test('unchanged values are sent as the server had them, and cleared ones as null', () => {
    const values = open(stored);
    expect(transformRouteStepValuesToDeliveryInfos(values, stored)).toMatchObject({
      from_street_name: '3 quai des Tanneurs',
      from_country_alpha2: 'BE',
      from_contact_phone: '+32 470 12 34 56',
      from_delivery_point_id: null,
      from_lat: 50.85,
      save_from_address: false,
    });
  });

  test('a changed address is sent without the old coordinates', () => {
    const { start, destination } = open(stored);
    const moved = { ...start, formattedLocation: { ...start.formattedLocation, address: '5 quai' } };
    const send = (known: RideDeliveryInfos | null) =>
      transformRouteStepValuesToDeliveryInfos({ start: moved, destination }, known).from_lat;
    expect([send(stored), send(null)]).toEqual([null, undefined]);
  });

  const getErrors = (changes: object) => {
    const { start } = open(stored);
    const side = { ...start, date: new Date(2027, 2, 5, 18) };
    const values = { start: side, destination: { ...side, ...changes } };
    return getRouteValidationSchema({ t })
      .safeParse(values)
      .error?.issues.map(({ path, message }) => `${path.join('.')}: ${message}`);
  };
  test.each<[string, object, string[] | undefined]>([
    ['nothing else', {}, undefined],
    ['no day', { date: null }, undefined],
    ['the same day, earlier', { date: new Date(2027, 2, 5, 8) }, undefined],
    [
      'the day before, and no name',
      { date: new Date(2027, 2, 4), name: '' },
      [
        'destination.name: Ce champ est requis',
        "destination.date: La date de livraison ne peut pas être antérieure à la date d'enlèvement",
      ],
    ],
    [
      'a landline',
      { phoneNumber: { countryCode: 'fr', localNumber: '0235123456', value: '+33 2 35 12 34 56' } },
      ['destination.phoneNumber: Ne peut pas être un numéro fixe'],
    ],
  ])('a recipient with %s', (_name, changes, errors) => expect(getErrors(changes)).toEqual(errors));
});

test.each<[string, Partial<Offer>, string, string]>([
  ['a plain offer', {}, 'objects', 'riderPrice 4500, fees 500, freeInsurance, total 5000'],
  ['a household move', {}, 'relocation', 'riderPrice 4500, fees 500, total 5000'],
  [
    'a coupon, a paid insurance and the wallet',
    {
      coupon_value: 500,
      insurance: { code: 7, max: 1000, price: 2000 },
      insurance_price: 2000,
      wallet_amount_used: 3000,
      price_to_pay: 3500,
    },
    'objects',
    'riderPrice 4500, fees 500, coupon -500, insurance 2000, walletAmountUsed -3000, total 3500',
  ],
  [
    'more paid before than it costs now',
    { price_on_wallet: 6000, price_to_pay: 0, checkout_price_to_refund: 1000 },
    'objects',
    'riderPrice 4500, fees 500, freeInsurance, alreadyPaid -6000, refundTotal 1000',
  ],
])('the amounts of %s', (_name, changes, environment, rows) => {
  const shown = getAmountRows({ ...OFFER, ...changes }, { environment } as never);
  expect(shown.map(({ name, amount }) => [name, amount].filter(Boolean).join(' ')).join(', ')).toBe(rows);
});

describe('cards', () => {
  beforeAll(() => jest.useFakeTimers({ now: new Date(2027, 0, 31, 12) }));
  afterAll(() => jest.useRealTimers());

  const pay = (changes: Partial<CreditCard>) => {
    const card = { id: 42, state: 'validated', expiration_date: '2027-01-31', mangopay_card_id: 'card_42' };
    const values = getPaymentStepDefaultValues([{ ...card, hidden_card_number: '', ...changes }]);
    return { ...values, selectedPaymentMethod: 'credit_card' } as const;
  };

  test('a card is valid until the end of its month, and keeps its id at the provider', () => {
    for (const expiration_date of ['2027-01-31', '2027-01-01']) {
      const values = pay({ expiration_date });
      expect(getIsPayButtonDisabled(values)).toBe(false);
      expect(getPaymentStepValidationSchema({ t }).parse(values)).toMatchObject({
        creditCard: { registeredCard: { mangopayCardId: 'card_42' } },
      });
    }
    const expired = pay({ expiration_date: '2026-12-31' });
    expect(getIsPayButtonDisabled(expired)).toBe(true);
    expect(getPaymentStepValidationSchema({ t }).safeParse(expired).success).toBe(false);
  });

  test('a card that was never charged is not offered, and a new card must be complete', () => {
    const values = pay({ state: 'created' });
    expect(values.creditCard.option).toBe('newCard');
    expect(getIsPayButtonDisabled(values)).toBe(true);
    const newCreditCard = { cardNumber: '1', cardExpirationDate: '1', cardVerificationNumber: '1' };
    expect(getIsPayButtonDisabled({ ...values, creditCard: { option: 'newCard', newCreditCard } })).toBe(
      false,
    );
  });

  test.each<[string, boolean, boolean]>([
    ['https://api.provider.test/register', true, true],
    ['http://api.provider.test/register', false, false],
    ['https://api.provider.test.example/register', true, false],
    ['https://webpayment.payline.com/webpayment/getToken', true, true],
    ['https://payline.com.example', true, false],
    ['http://localhost:4010/provider', false, false],
    ['javascript:alert(1)', false, false],
    ['', false, false],
  ])('%s may show a payment page: %s, and take a card: %s', (address, showsPage, takesCard) => {
    const settings = { env: 'production', mangoPayBaseUrl: 'https://api.provider.test' };
    expect([isPaymentPageAddress(address, settings), isCardDataAddress(address, settings)]).toEqual([
      showsPage,
      takesCard,
    ]);
  });

  test('card data may go to this machine during development', () => {
    const settings = { env: 'development', mangoPayBaseUrl: 'http://localhost:4010/provider' };
    expect(isCardDataAddress('http://localhost:4010/provider/card-registrations/1', settings)).toBe(true);
    expect(isCardDataAddress('http://localhost:4011/', settings)).toBe(false);
  });
});

test.each<[string, string]>([
  ['', 'created'],
  ['succeeded', 'succeeded'],
  ['succeeded created', 'created'],
  ['created failed succeeded', 'failed'],
  ['failed canceled', 'canceled'],
])('payments with the statuses "%s" count as %s', (statuses, status) => {
  const payIns = statuses.split(' ').map((one) => (one ? { status: one } : {}) as PayInStatus);
  expect(transformTransactionsToPaymentStatus(payIns)).toBe(status);
});

test('unknown payment methods and instalments without dates are not offered', () => {
  const installments = [{ rank: 1, date: '2027-01-02', amount: 3825 }];
  const methods = [
    { id: 'credit_card' },
    { id: 'cheque' },
    { id: 'wallet' },
    { id: 'floa4x', payment_schedule: [] },
    { id: 'floa4x', payment_schedule: installments },
  ] as AvailablePaymentMethod[];
  expect(getShownMethods(methods)).toEqual([
    { id: 'credit_card', installments: [] },
    { id: 'floa4x', installments },
  ]);
});

test.each(PAYMENT_METHODS)('the payment form validates %s', (method) => {
  const { error } = getPaymentStepValidationSchema({ t }).safeParse({ selectedPaymentMethod: method });
  expect(error?.issues.map(({ path }) => path[0]) ?? []).not.toContain('selectedPaymentMethod');
});

test('there are 109 places of birth with different codes', () => {
  expect(new Set(FRANCE_REGIONS.map(({ code }) => code)).size).toBe(109);
});
