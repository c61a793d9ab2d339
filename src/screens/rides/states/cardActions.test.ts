import type { OfferState } from '@/api/enumerations/offers';
import type { DeliveryState, RideState } from '@/api/enumerations/rides';
import { getDeliveryActions } from './getDeliveryActions';
import { getOwnedRideAction } from './getOwnedRideAction';

test.each<
  [RideState, string | undefined, { offers?: number; isPrepaid?: boolean; delivery?: DeliveryState }?]
>([
  ['api_pending', 'goToRide'],
  ['published', 'goToRide', { offers: 0 }],
  ['published', 'goToRide', { offers: 3, isPrepaid: true }],
  ['published', 'goToRideProposals', { offers: 1 }],
  ['moderated', 'editRide'],
  ['expired', 'republishRide'],
  ['standby', 'republishRide'],
  ['creating', undefined],
  ['completed', undefined],
  ['removed', undefined],
  ['in_progress', 'confirmDelivery', { delivery: 'picked_up' }],
  ['waiting_for_payment', 'confirmDelivery', { delivery: 'to_deliver' }],
  ['in_progress', 'goToRide', { delivery: 'to_pick_up', isPrepaid: true }],
  ['in_progress', 'goToConversation', { delivery: 'to_pick_up' }],
  ['waiting_for_payment', 'goToConversation'],
])('the owner of a ride that is %s: %s, %j', (state, action, view = {}) => {
  const { offers = 0, isPrepaid = false, delivery } = view;
  const ride = { state, offers_count: offers, is_automatic: isPrepaid, delivery_state: delivery };
  expect(getOwnedRideAction({ ride })).toBe(action);
  const offer = { delivery: delivery && { state: delivery } };
  expect(getOwnedRideAction({ ride: { ...ride, delivery_state: null }, offer })).toBe(action);
});

test.each<[RideState, OfferState, string, string]>([
  ['published', 'created', 'goToConversation', ''],
  ['standby', 'without_price', 'goToConversation', ''],
  ['published', 'rejected', '', ''],
  ['expired', 'created', '', ''],
  ['completed', 'accepted', '', ''],
  ['in_progress', 'pending_cancelled', 'goToConversation', 'goToConversation'],
  ['in_progress', 'rejected', '', ''],
  ['in_progress', 'cancelled', '', ''],
  ['in_progress', 'completed', '', ''],
  ['in_progress', 'accepted', 'confirmPickUpDelivery smallGoToConversation', 'confirmPickUpDelivery'],
])('the carrier of a ride that is %s with an offer that is %s', (rideState, offerState, usual, prepaid) => {
  const getActions = (isPrepaid: boolean) =>
    getDeliveryActions({ ride: { state: rideState, is_automatic: isPrepaid }, offer: { state: offerState } });
  expect(getActions(false).join(' ')).toBe(usual);
  expect(getActions(true).join(' ')).toBe(prepaid);
});
