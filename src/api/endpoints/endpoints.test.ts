import { createApiClient } from '../createApiClient';
import { createMapboxClient } from './geocoding';
import { createElasticsearchClient } from './searchIndex';

const platformFetch = globalThis.fetch;
const fetchStub = jest.fn<Promise<Response>, Parameters<typeof fetch>>(
  async () =>
    ({ ok: true, status: 200, json: async () => ({ hits: { total: { value: 0 }, hits: [] } }) }) as Response,
);
beforeAll(() => {
  globalThis.fetch = fetchStub;
});
afterAll(() => {
  globalThis.fetch = platformFetch;
});

const config = { baseURL: '' };
const { endpoints: api } = createApiClient(config);
const { endpoints: index } = createElasticsearchClient(config);
const { endpoints: places } = createMapboxClient({ ...config, token: 'secret' });

/** Returns "METHOD /path" and the body of the request. A form is returned as a list of its parts. */
async function getRequest(call: () => Promise<unknown>) {
  await call();
  const [address, options] = fetchStub.mock.lastCall!;
  const body: unknown = options?.body;
  return [
    `${options?.method} ${String(address)}`,
    typeof body === 'string' ? JSON.parse(body) : body instanceof FormData ? [...body.entries()] : body,
  ];
}

const ride = { rideId: 1, offerId: 2 };
const page = { page: 1, perPage: 10 };

test.each<[string, () => Promise<unknown>, unknown?]>([
  [
    'GET /checkers/phone?phone=%2B33+6&roll=customer',
    () => api.checkers.checkPhone({ phone: '+33 6', role: 'customer' }),
  ],
  [
    'POST /auth/password',
    () => api.authentication.resetPassword({ email: 'a@b.c', redirectUrl: '' }),
    { email: 'a@b.c' },
  ],
  [
    'PUT /companies/3',
    () => api.profile.deleteCompanyTermsOfService(3),
    { company: { term_of_service_url: null, term_of_service: null } },
  ],
  ['GET /rides/mine?page=1&per_page=10', () => api.rides.paginateCurrentUserRides({ ...page, state: [] })],
  [
    'GET /rides/mine?page=1&per_page=10&state%5B%5D=completed',
    () => api.rides.paginateCurrentUserRides({ ...page, state: ['completed'] }),
  ],
  ['GET /rides/summary?', () => api.rides.getRidesSummary()],
  [
    'POST /rides/1/offers',
    () => api.rides.createRideOffer({ rideId: 1, price: 4500, message: 'Bonjour' }),
    { offer: { ride_id: 1, price: 4500, message: 'Bonjour' } },
  ],
  [
    'POST /rides/1/offers/2/offer_proposals',
    () => api.rides.createRideOfferProposal({ ...ride, amount: 4500 }),
    { price: 4500, message: '' },
  ],
  ['POST /rides/1/complete', () => api.rides.completeRide({ rideId: 1 }), {}],
  [
    'POST /rides/1/complete',
    () => api.rides.completeRide({ rideId: 1, deliveryConfirmationCode: 0 }),
    { delivery_confirmation_code: 0 },
  ],
  ['GET /rides/1/ride_delivery_information/', () => api.rides.getRideDeliveryInfos({ rideId: 1 })],
  [
    'GET /conversations?mailbox=index&page=1&per_page=10',
    () => api.conversations.paginateConversations(page),
  ],
  ['POST /routes/4/hold', () => api.routes.setRouteState({ routeId: 4, state: 'on_hold' })],
  ['POST /routes/4/activate', () => api.routes.setRouteState({ routeId: 4 })],
  [
    'GET /rides/seller_tracking/..%2Fmine%3Fx%23%C3%A9',
    () => api.tracking.getSellerTracking({ sellerTrackingNumber: '../mine?x#é' }),
  ],
  [
    'GET /prices/convert?ride_owner_price=2500',
    () => api.prices.getConvertedPrice({ from: 'ride_owner_price', price: 2500 }),
  ],
  ['POST /coupons', () => api.checkout.applyCoupon({ code: 'X', rideId: 1 }), { code: 'X', ride_id: 1 }],
  [
    'POST /rides/1/offers/2/insurance',
    () => api.checkout.applyInsurance({ ...ride, insurance: null }),
    { offer: { insurance_id: null } },
  ],
  ['POST /rides/1/offers/2/checkouts/charge', () => api.checkout.chargeWallet(ride)],
  [
    'POST /rides/1/checkouts/charge',
    () =>
      api.checkout.chargeInstallments({
        rideId: 1,
        birthName: 'Roy',
        birthPostalCode: '69001',
        saleChannel: 'SmartPhone',
        successUrl: 's',
        backUrl: 'b',
      }),
    {
      floa: {
        birth_name: 'Roy',
        birth_zipcode: '69001',
        sale_channel: 'SmartPhone',
        url_success: 's',
        url_back: 'b',
      },
    },
  ],
  [
    'GET /transactions?page=1&per_page=10&types%5B%5D=pay_in&types%5B%5D=refund',
    () =>
      api.transactions.paginateTransactions({
        page: 1,
        per_page: 10,
        search: '',
        types: ['pay_in', 'refund'],
      }),
  ],
  [
    'GET /transactions/pay_ins_filtered?pay_in_ids%5B%5D=12&pay_in_ids%5B%5D=13',
    () => api.transactions.getPaymentStatus({ transactionIds: ['12', '13'] }),
  ],
  [
    'GET /geocoding/v5/mapbox.places/12%20rue%20A%2FB.json?access_token=secret&autocomplete=true&limit=5&language=fr-FR&country=FR%2CBE%2CDE%2CCH%2CHU%2CES%2CGB%2CNL%2CIT%2CPT%2CLU%2CMC&types=address',
    () => places.geocoding.forwardGeocoding({ search: '12 rue A/B', options: { types: ['address'] } }),
  ],
  [
    'GET /geocoding/v5/mapbox.places/2.35,48.85.json?access_token=secret&limit=1&language=fr-FR&country=FR%2CBE%2CDE%2CCH%2CHU%2CES%2CGB%2CNL%2CIT%2CPT%2CLU%2CMC&types=postcode%2Cdistrict%2Cplace%2Clocality%2Cneighborhood%2Caddress%2Cpoi',
    () => places.geocoding.reverseGeocoding({ longitude: 2.35, latitude: 48.85 }),
  ],
  [
    'POST /rides/_search',
    () => index.rides.paginateUserRides({ userId: 9, page: 3, perPage: 10 }),
    expect.objectContaining({ from: 20, size: 10 }),
  ],
])('%s', async (...[line, call, body]) => {
  expect(await getRequest(call)).toEqual([line, body]);
});

test.each([
  ['company_owner', '/documents'],
  ['customer', '/auth/documents'],
] as const)('sends the documents of a %s', async (role, url) => {
  const asset = new File(['x'], 'x.pdf');
  const expiryDate = new Date('2030-01-02T03:04:05Z');

  const licence = { mangopayType: 'DRIVING_LICENCE', identityType: 'passport', role } as const;
  expect(
    await getRequest(() =>
      api.profile.uploadProfileDocuments({ ...licence, assets: [asset, asset], expiryDate }),
    ),
  ).toEqual([
    `POST ${url}`,
    [
      ['document[mangopay_type]', 'DRIVING_LICENCE'],
      ['document[attachment1]', expect.any(File)],
      ['document[attachment2]', expect.any(File)],
      ['document[expired_at]', '2030-01-02T03:04:05.000Z'],
    ],
  ]);

  const identity = { mangopayType: 'IDENTITY_PROOF', identityType: 'passport', role } as const;
  const [, parts] = await getRequest(() => api.profile.uploadProfileDocuments({ ...identity, assets: [] }));
  expect(parts).toEqual([
    ['document[mangopay_type]', 'IDENTITY_PROOF'],
    ['document[document_type]', 'passport'],
  ]);
});

test('a value of ".." in a path throws, because it would lead to another endpoint', () => {
  expect(() => api.tracking.getSellerTracking({ sellerTrackingNumber: '..' })).toThrow('Not a path segment');
});

test('when the search index answers with an error, the endpoint rejects', async () => {
  fetchStub.mockResolvedValueOnce({ ok: false, status: 500, json: async () => ({}) } as Response);
  await expect(index.rides.getRideObjectSuggestions('vélo')).rejects.toThrow('An error occurred');
});
