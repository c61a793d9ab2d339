import type { MarketEvent } from '../events';
import { INVALID, invalidFields, notEntitled, notFound, notPossible } from '../refusals';
import type { OfferRecord, ProposalRecord, UserRecord } from '../store/records';
import type { Store } from '../store/store';
import { getConversation, showActivity } from './conversations';
import { closeProposals, isOpen, reportOffer } from './offers';
import { getOtherParty, getParties, refuseBanned } from './parties';
import { type Price, priceForCarrier, priceForOwner } from './prices';

const MIN_PRICE = 100;
const MAX_PRICE = 10_000_000;

/** Returns a price within the limits, or refuses it under `field`, the name that the app's form expects. */
export function requirePrice(amount: number | null, field: 'price' | 'offer'): number {
  if (amount === null || amount < MIN_PRICE || amount > MAX_PRICE) throw invalidFields({ [field]: INVALID });
  return amount;
}

/** Proposes a new price. `amount` is what the owner pays or, if the carrier proposes, what the carrier gets. */
export function propose(
  store: Store,
  offer: OfferRecord,
  author: UserRecord,
  amount: number | null,
): { proposal: ProposalRecord; events: MarketEvent[] } {
  const ride = store.rides.require(offer.ride_id);
  if (!isOpen(offer) || ride.is_automatic) throw notPossible();
  refuseBanned(getOtherParty(store, offer, author.id));
  const isOwner = author.id === ride.owner_id;
  const price = (isOwner ? priceForOwner : priceForCarrier)(requirePrice(amount, 'offer'));
  const isFirstPrice = offer.state === 'without_price';

  closeProposals(store, offer, 'cancelled');
  const proposal = addProposal(store, offer, author.id, price);
  // The owner's first price applies at once, so that they can book. Later ones apply when the carrier accepts them.
  if (isFirstPrice || !isOwner) Object.assign(offer, price);
  offer.state = 'created';
  showActivity(store, getConversation(store, offer));
  const event: MarketEvent = {
    event: 'new-offer-proposal',
    proposal_id: proposal.id,
    to: getParties(store, offer),
  };
  return { proposal, events: isFirstPrice ? [event, reportOffer(store, offer)] : [event] };
}

export function addProposal(
  store: Store,
  offer: OfferRecord,
  authorId: number,
  { price, rider_price }: Price,
): ProposalRecord {
  return store.proposals.add({
    offer_id: offer.id,
    owner_id: authorId,
    state: 'created',
    price,
    rider_price,
    is_read: false,
    created_at: store.clock.now().toISOString(),
  });
}

export function answerProposal(
  store: Store,
  offer: OfferRecord,
  { proposalId, user, answer }: { proposalId: number; user: UserRecord; answer: 'accepted' | 'rejected' },
): MarketEvent[] {
  const proposal = store.proposals.require(proposalId);
  if (proposal.offer_id !== offer.id) throw notFound();
  if (proposal.owner_id === user.id) throw notEntitled();
  if (proposal.state !== 'created' || !isOpen(offer)) throw notPossible();
  proposal.state = answer;
  if (answer === 'accepted') {
    const { price, rider_price } = proposal;
    Object.assign(offer, { price, rider_price });
  }
  return [{ event: 'offer-proposal-state-changed', proposal_id: proposal.id, to: getParties(store, offer) }];
}
