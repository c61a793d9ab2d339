import type { OfferProposalState, OfferState } from '@/api/enumerations/offers';
import type { RideState } from '@/api/enumerations/rides';
import { getFooterActions, getLatestOfferProposal } from './getFooterActions';

const me = 7;
const them = 8;

interface Situation {
  /** State of the ride. */
  state?: RideState;
  isPrepaid?: boolean;
  isPartners?: boolean;
  /** State of the latest proposal, which is either the user's or the other party's. */
  mine?: OfferProposalState;
  theirs?: OfferProposalState;
  ratedBy?: number;
  isPayable?: boolean;
  isBanned?: boolean;
}

function getActions(
  relation: 'owner' | 'rider' | 'none',
  offer: OfferState,
  { state = 'published', isPrepaid = false, isPartners, mine, theirs, ratedBy, ...view }: Situation,
) {
  const proposalState = mine ?? theirs;
  return getFooterActions({
    relation,
    ride: { state, is_automatic: isPrepaid, api_application_id: isPartners ? 1 : null },
    offer: { state: offer },
    offerProposals: proposalState && [
      { owner_id: mine ? me : them, state: proposalState, created_at: '2027-01-02T09:00:00Z' },
    ],
    ratings: ratedBy === undefined ? undefined : [{ evaluator_id: ratedBy }],
    currentUserId: me,
    ...view,
  }).join(' ');
}

test.each<[OfferState, Situation, string]>([
  ['pending_cancelled', { state: 'in_progress' }, 'answerCancellation'],
  ['accepted', { state: 'in_progress' }, 'confirmPickUpDelivery'],
  ['without_price', { isPrepaid: true }, ''],
  ['without_price', {}, 'bookRider makeOffer'],
  ['rejected', {}, ''],
  ['completed', { state: 'completed', ratedBy: me }, ''],
  ['completed', { state: 'completed', ratedBy: them }, 'leaveReview'],
  ['completed', { state: 'completed' }, 'leaveReview'],
  ['rejected', { state: 'completed' }, ''],
  ['created', { mine: 'created', isPrepaid: true }, ''],
  ['created', { mine: 'created' }, 'bookRider makeOffer'],
  ['created', { mine: 'rejected', isPrepaid: true }, ''],
  ['created', { mine: 'rejected' }, 'makeOffer'],
  ['created', { mine: 'accepted' }, 'makeOffer bookRider'],
  ['created', { theirs: 'created', isPrepaid: true }, 'rejectProposal bookRider'],
  ['created', { theirs: 'created' }, 'rejectProposal bookRider'],
  ['created', { theirs: 'rejected', isPrepaid: true }, ''],
  ['created', { theirs: 'rejected' }, 'makeCounterOffer'],
  ['created', { theirs: 'cancelled' }, ''],
  ['created', {}, ''],
  ['waiting_for_payment', { state: 'waiting_for_payment', mine: 'accepted' }, ''],
  ['waiting_for_payment', { state: 'waiting_for_payment', isPayable: true }, 'bookRider'],
  ['created', { theirs: 'created', state: 'waiting_for_payment' }, ''],
  ['created', { theirs: 'created', state: 'standby' }, 'republishRide'],
  ['without_price', { state: 'expired' }, 'republishRide'],
  ['created', { mine: 'rejected', state: 'moderated' }, 'editRide'],
  ['created', { theirs: 'created', state: 'standby', isPrepaid: true }, ''],
  ['without_price', { state: 'removed' }, ''],
  ['pending_cancelled', { state: 'in_progress', isBanned: true }, ''],
])('the buttons of the owner, the offer being %s, with %j', (offer, situation, actions) => {
  expect(getActions('owner', offer, situation)).toBe(actions);
});

test.each<[OfferState, Situation, string]>([
  ['pending_cancelled', { state: 'in_progress' }, 'answerCancellation'],
  ['accepted', { state: 'in_progress' }, 'confirmPickUpDelivery'],
  ['waiting_for_payment', { state: 'waiting_for_payment' }, ''],
  ['completed', { state: 'completed', ratedBy: me }, ''],
  ['completed', { state: 'completed', isPartners: true }, ''],
  ['completed', { state: 'completed', ratedBy: them }, 'leaveReview'],
])('the buttons of the engaged carrier, the offer being %s, with %j', (offer, situation, actions) => {
  expect(getActions('rider', offer, situation)).toBe(actions);
});

test.each<[OfferState, Situation, string]>([
  ['created', { isPrepaid: true }, ''],
  ['without_price', {}, 'makeOffer'],
  ['pending_cancelled', {}, 'answerCancellation'],
  ['rejected', {}, ''],
  ['created', { theirs: 'created' }, 'rejectProposal acceptProposal'],
  ['created', { theirs: 'rejected' }, 'makeCounterOffer'],
  ['created', { theirs: 'accepted' }, 'makeOffer'],
  ['created', { mine: 'created' }, 'makeOffer'],
  ['created', {}, 'makeOffer'],
  ['created', { theirs: 'created', state: 'expired' }, ''],
  ['without_price', { state: 'completed' }, ''],
])(
  'the buttons of a carrier who is not engaged, the offer being %s, with %j',
  (offer, situation, actions) => {
    expect(getActions('none', offer, situation)).toBe(actions);
  },
);

test('the latest proposal is the one with the latest date, whatever the order of the list', () => {
  const [first, last, between] = [
    '2027-01-02T09:00:00Z',
    '2027-01-02T11:00:00+01:00',
    '2027-01-02T09:30:00Z',
  ].map((created_at) => ({ created_at }));
  const proposals = Object.freeze([first, last, between]) as { created_at: string }[];
  expect(getLatestOfferProposal(proposals)).toBe(last);
  expect(getLatestOfferProposal([])).toBeUndefined();
});
