import { OFFER_STATES } from '@/api/enumerations/offers';
import { getCurrentUserRelationToRide } from './getCurrentUserRelationToRide';
import { getUserDisplayName } from '../../profiles/getUserDisplayName';

const currentUser = { id: 1 };

test('the publisher of a ride is its owner, even if the ride has a current offer', () => {
  const ride = { owner_id: 1, current_offer_id: 7, current_offer_state: 'accepted' } as const;
  expect(getCurrentUserRelationToRide({ currentUser, ride })).toBe('owner');
});

test('a carrier is engaged once the offer is booked', () => {
  const engaged = OFFER_STATES.filter((state) => {
    const ride = { owner_id: 2, current_offer_id: 7, current_offer_state: state };
    return getCurrentUserRelationToRide({ currentUser, ride }) === 'rider';
  });
  expect(engaged).toEqual(['accepted', 'completed', 'pending_cancelled', 'waiting_for_payment']);
});

test('the relation is "none" without a ride, a user or an offer', () => {
  const ride = { owner_id: 2, current_offer_id: null, current_offer_state: 'accepted' } as const;
  expect(getCurrentUserRelationToRide({})).toBe('none');
  expect(getCurrentUserRelationToRide({ currentUser })).toBe('none');
  expect(getCurrentUserRelationToRide({ currentUser, ride })).toBe('none');
});

const sophie = {
  role: 'customer',
  nickname: 'Sophie M.',
  firstname: 'Sophie',
  lastname: 'Martin',
  full_name: 'Mme Sophie Martin',
  business_name: null,
  api_application: null,
} as const;
const shop = { ...sophie, role: 'shop_owner', business_name: 'Belle Maison' } as const;

test.each([
  ['', {}],
  ['Belle Maison', { user: shop, rideState: 'published' }],
  ['Sophie M.', { user: { ...shop, business_name: '' }, rideState: 'published' }],
  ['Brocante', { user: { ...sophie, role: 'developer', api_application: { name: 'Brocante' } } }],
  ['Sophie M.', { user: sophie, rideState: 'completed', offerState: 'accepted' }],
  ['Sophie M.', { user: sophie, rideState: 'in_progress', offerState: 'pending_cancelled' }],
  ['Mme Sophie Martin', { user: sophie, rideState: 'in_progress', offerState: 'accepted' }],
  ['Sophie M.', { user: { ...sophie, full_name: undefined }, rideState: 'in_progress' }],
  ['Mme Sophie Martin', { user: sophie, offerState: 'accepted' }],
  ['Sophie M.', { user: sophie, offerState: 'created' }],
  ['Sophie Martin', { user: sophie }],
  ['Mme Sophie Martin', { user: { ...sophie, lastname: '' } }],
  ['Sophie M.', { user: { ...sophie, lastname: '', full_name: '' } }],
] as const)('the display name is "%s" (case %#)', (name, facts) => {
  expect(getUserDisplayName(facts)).toBe(name);
});
