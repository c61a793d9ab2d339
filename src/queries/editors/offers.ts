import type { Offer } from '@/api/records/offer';
import type { OfferProposal } from '@/api/records/offerProposal';
import { log } from '@/core/log';
import { USE_INFINITE_OFFERS_QUERY_KEY } from '../paged/useInfiniteRiderOffers';
import { USE_RIDE_OFFER_QUERY_KEY } from '../useRideOffer';
import { USE_RIDE_OFFER_PROPOSALS_QUERY_KEY } from '../useRideOfferProposals';
import {
  changeLatestList,
  editPages,
  refuseKind,
  withReplaced,
  writeEntry,
  type DataChangeKind,
  type PaginatedList,
} from './editCache';

type OffersList = PaginatedList<'offers', Offer>;

interface OfferChange {
  rideId: number;
  offerId: number;
  offer: Offer;
  kind: DataChangeKind;
}

interface OfferProposalsChange {
  rideId: number;
  offerId: number;
  offerProposals: OfferProposal[];
  kind: DataChangeKind;
}

export async function handleOfferChange(change: OfferChange): Promise<void> {
  const { rideId, offerId, kind } = change;
  log('handleOfferChange', `Handling offer ${offerId} change... Ride: ${rideId}. Kind: ${kind}.`);
  await Promise.all([setRideOffer(change), setOfferInOffers(change)]);
}

async function setRideOffer({ rideId, offerId, offer }: OfferChange): Promise<void> {
  await writeEntry([USE_RIDE_OFFER_QUERY_KEY, { rideId, offerId }], offer);
}

async function setOfferInOffers({ offer, kind }: OfferChange): Promise<void> {
  await changeLatestList<OffersList>(USE_INFINITE_OFFERS_QUERY_KEY, (list) => {
    if (kind === 'replace') return replaceOfferInOffers(list, offer);
    if (kind === 'add') return addOfferInOffers(list, offer);
    return refuseKind('setOfferInOffers');
  });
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

const addOfferInOffers = (list: OffersList, offer: Offer) =>
  editPages(list, 'offers', (offers, pageIndex) => (pageIndex === 0 ? [offer, ...offers] : offers));
