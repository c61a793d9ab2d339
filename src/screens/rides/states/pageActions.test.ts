import type { OfferState } from '@/api/enumerations/offers';
import type { RideState } from '@/api/enumerations/rides';
import { getDefaultMainActions, getDefaultOtherActions } from './getDefaultActions';
import { getOwnerMainActions, getOwnerOtherActions } from './getOwnerActions';
import { getRiderMainActions, getRiderOtherActions } from './getRiderActions';

const offer = (state: OfferState) => ({ state });
const me = 7;
const mine = [{ evaluator_id: me }];
const theirs = [{ evaluator_id: 8 }];

test.each<[string, number | null, OfferState | undefined, string, string]>([
  ['without an offer', null, undefined, 'seeMap', 'reportRide'],
  ['whose offer has not loaded', 3, undefined, '', ''],
  ['with an offer', 3, 'created', 'seeMap goToConversation', 'cancelOffer'],
  ['whose offer has no price', 3, 'without_price', 'seeMap goToConversation', 'cancelOffer'],
  ['whose offer was refused', 3, 'rejected', '', ''],
])('the actions of a visitor %s', (_, current_offer_id, state, main, other) => {
  const view = { ride: { current_offer_id }, offer: state && offer(state) };
  expect(getDefaultMainActions(view).join(' ')).toBe(main);
  expect(getDefaultOtherActions(view).join(' ')).toBe(other);
});

const DELIVERY = 'cancelDelivery reportAClaim otherRequest';

test.each<[RideState, object, string, string]>([
  ['api_pending', { isPrepaid: true }, 'missingAvailabilityText', 'deleteRide'],
  ['standby', {}, 'republishRide', 'editRide deleteRide'],
  ['standby', { isPrepaid: true }, 'republishRide', 'deleteRide'],
  ['published', {}, 'proposals', 'editRide deleteRide'],
  ['published', { isPrepaid: true }, '', 'deleteRide'],
  ['moderated', {}, 'editRide', 'deleteRide'],
  ['moderated', { isPrepaid: true }, '', 'deleteRide'],
  ['expired', {}, 'republishRide quietEditRide', 'deleteRide'],
  ['expired', { isPrepaid: true }, 'republishRide', 'deleteRide'],
  ['waiting_for_payment', { offer: offer('waiting_for_payment') }, '', ''],
  ['in_progress', {}, '', ''],
  ['in_progress', { offer: offer('pending_cancelled') }, '', ''],
  ['in_progress', { offer: offer('pending_cancelled'), isPrepaid: true }, 'goToConversation', ''],
  ['in_progress', { offer: offer('accepted') }, 'confirmPickUpDelivery', DELIVERY],
  ['completed', { offer: offer('completed') }, 'leaveReview', ''],
  ['completed', { offer: offer('completed'), ratings: theirs }, 'leaveReview', ''],
  ['completed', { offer: offer('completed'), ratings: mine }, '', ''],
  ['removed', {}, '', ''],
])(
  'the actions of the owner of a ride that is %s, with %j',
  (state, { isPrepaid = false, ...view }: { isPrepaid?: boolean }, main, other) => {
    const ownerView = { ride: { state, is_automatic: isPrepaid }, currentUserId: me, ...view };
    expect(getOwnerMainActions(ownerView).join(' ')).toBe(main);
    expect(getOwnerOtherActions(ownerView).join(' ')).toBe(other);
  },
);

test.each<[RideState, object, string, string]>([
  ['in_progress', {}, '', ''],
  ['in_progress', { offer: offer('pending_cancelled') }, '', 'goToConversation'],
  [
    'in_progress',
    { offer: offer('accepted') },
    'informOfArrival confirmPickUpDelivery',
    `seeMap ${DELIVERY}`,
  ],
  ['waiting_for_payment', { offer: offer('waiting_for_payment') }, '', 'seeMap'],
  ['completed', { offer: offer('completed'), ratings: theirs }, 'leaveReview', ''],
  ['completed', { offer: offer('completed'), ratings: mine }, '', ''],
])('the actions of the engaged carrier of a ride that is %s, with %j', (state, view, main, other) => {
  const riderView = { ride: { state }, currentUserId: me, ...view };
  expect(getRiderMainActions(riderView).join(' ')).toBe(main);
  expect(getRiderOtherActions(riderView).join(' ')).toBe(other);
});
