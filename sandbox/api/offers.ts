import { OK } from '../http/exchange';
import { toFields, toInteger } from '../http/fields';
import { notEntitled } from '../refusals';
import { withdrawOffer } from '../rules/cancellations';
import { contactCarrier, makeOffer, type OfferResult, takeSlot } from '../rules/first-offers';
import { withdrawUnansweredCharge } from '../rules/payments';
import { answerProposal, propose } from '../rules/proposals';
import { setSlots } from '../rules/slots';
import type { OfferRecord, RideRecord } from '../store/records';
import { viewProposal } from '../views/messages';
import { viewListedOffer, viewOffer } from '../views/offers';
import { operation, type PersonCall } from './operation';
import { takePage } from './paging';
import { countStates, isSearched, takeStates } from './ride-lists';
import { readSlot } from './slots';

export const offerOperations = [
  operation('POST /rides/:rideId/offers', 'U', (call) => {
    const { offer, events } = createOffer(call, call.store.rides.require(Number(call.params.rideId)));
    call.send(events);
    return viewOffer(call.viewer, offer);
  }),

  operation('GET /rides/:rideId/offers/:offerId', 'P', ({ viewer, offer }) => viewOffer(viewer, offer)),

  operation('PUT /rides/:rideId/offers/:offerId', 'O', ({ store, viewer, ride, offer, body, send }) => {
    const sent = toFields(body.offer);
    send(withdrawUnansweredCharge(store, ride));
    setSlots(store, offer, {
      pickup: readSlot(sent, 'pickup_slot'),
      deposit: readSlot(sent, 'deposit_slot'),
    });
    return viewOffer(viewer, offer);
  }),

  operation('POST /rides/:rideId/offers/:offerId/reject', 'K', ({ store, offer, send }) => {
    send(withdrawOffer(store, offer));
    return OK;
  }),

  operation('GET /rides/:rideId/offers/:offerId/offer_proposals', 'P', ({ store, viewer, offer }) =>
    store.proposals
      .filter(({ offer_id }) => offer_id === offer.id)
      .map((proposal) => viewProposal(viewer, proposal)),
  ),

  operation(
    'POST /rides/:rideId/offers/:offerId/offer_proposals',
    'P',
    ({ store, viewer, user, offer, body, send }) => {
      const { proposal, events } = propose(store, offer, user, toInteger(body.price));
      send(events);
      return viewProposal(viewer, proposal);
    },
  ),

  ...(['accept', 'reject'] as const).map((verb) =>
    operation(
      `POST /rides/:rideId/offers/:offerId/offer_proposals/:proposalId/${verb}`,
      'P',
      ({ store, user, offer, params, send }) => {
        const answer = verb === 'accept' ? 'accepted' : 'rejected';
        send(answerProposal(store, offer, { proposalId: Number(params.proposalId), user, answer }));
        return OK;
      },
    ),
  ),

  operation('GET /offers/rider', 'U', (call) => {
    const offers = takeStates(findOwnOffers(call), call.query);
    return {
      offers: takePage(offers, call.query).map((offer) => viewListedOffer(call.viewer, offer)),
      total_count: offers.length,
    };
  }),

  operation('GET /offers/summary', 'U', (call) => countStates(findOwnOffers(call))),
];

/** Creates the offer of a carrier or, with another person's `user_id`, lets the ride's owner contact that carrier. */
function createOffer({ store, user, body }: PersonCall, ride: RideRecord): OfferResult {
  const sent = toFields(body.offer);
  // Unlike `toText`, keeps the message's blanks and line breaks as typed.
  const message = typeof sent.message === 'string' ? sent.message : '';
  const carrierId = toInteger(sent.user_id) ?? user.id;
  if (carrierId !== user.id) {
    if (ride.owner_id !== user.id) throw notEntitled();
    return contactCarrier(store, ride, store.users.require(carrierId), message);
  }
  if (!ride.is_automatic) return makeOffer(store, ride, user, { message, amount: toInteger(sent.price) });
  return takeSlot(store, ride, user, {
    message,
    pickup: readSlot(sent, 'pickup_slot'),
    deposit: readSlot(sent, 'deposit_slot'),
  });
}

function findOwnOffers({ store, user, query }: PersonCall): OfferRecord[] {
  return store.offers.filter(
    ({ user_id, ride_id }) => user_id === user.id && isSearched(store.rides.require(ride_id), query),
  );
}
