import type { Offer } from '@/api/records/offer';
import type { OfferProposal } from '@/api/records/offerProposal';
import { log } from '@/core/log';
import { USE_INFINITE_OFFERS_QUERY_KEY } from '../paged/useInfiniteRiderOffers';
import { USE_RIDE_OFFER_QUERY_KEY } from '../useRideOffer';
import { USE_RIDE_OFFER_PROPOSALS_QUERY_KEY } from '../useRideOfferProposals';
import {
  changeLatestList,
  editPages,
  withReplaced,
  writeEntry,
  type CacheChange,
  type PaginatedList,
} from './editCache';

type OffersList = PaginatedList<'offers', Offer>;

interface OfferChange extends CacheChange<'replace'> {
  rideId: number;
  offerId: number;
  offer: Offer;
}

interface OfferProposalsChange extends CacheChange<'replace'> {
  rideId: number;
  offerId: number;
  offerProposals: OfferProposal[];
}

export async function handleOfferChange(change: OfferChange): Promise<void> {
  const { rideId, offerId, kind } = change;
  log('handleOfferChange', `Handling offer ${offerId} change... Ride: ${rideId}. Kind: ${kind}.`);
  await Promise.all([setRideOffer(change), setOfferInOffers(change)]);
}

async function setRideOffer({ rideId, offerId, offer }: OfferChange): Promise<void> {
  await writeEntry([USE_RIDE_OFFER_QUERY_KEY, { rideId, offerId }], offer);
}

async function setOfferInOffers({ offer }: OfferChange): Promise<void> {
  const replace = (list: OffersList) => replaceOfferInOffers(list, offer);
  await changeLatestList(USE_INFINITE_OFFERS_QUERY_KEY, replace);
}

export async function handleOfferProposalsChange(change: OfferProposalsChange): Promise<void> {
  const { rideId, offerId, kind } = change;
  log(
    'handleOfferProposalsChange',
    `Handling offer proposals change... Ride: ${rideId}. Offer: ${offerId}. Kind: ${kind}.`,
  );
  await setOfferProposals(change);
}

async function setOfferProposals({ rideId, offerId, offerProposals }: OfferProposalsChange): Promise<void> {
  await writeEntry([USE_RIDE_OFFER_PROPOSALS_QUERY_KEY, { rideId, offerId }], offerProposals);
}

const replaceOfferInOffers = (list: OffersList, offer: Offer) =>
  editPages(list, 'offers', (offers) => withReplaced(offers, offer));
