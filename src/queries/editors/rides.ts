import type { Offer } from '@/api/records/offer';
import type { Ride } from '@/api/records/ride';
import type { RideConversation } from '@/api/records/rideConversation';
import type { RideDeliveryInfos } from '@/api/records/rideDeliveryInfos';
import { log } from '@/core/log';
import { invalidate } from '../invalidate';
import { USE_INFINITE_CONVERSATIONS_QUERY_KEY } from '../paged/useInfiniteConversations';
import { USE_INFINITE_CURRENT_USER_RIDES_QUERY_KEY } from '../paged/useInfiniteCurrentUserRides';
import { USE_INFINITE_OFFERS_QUERY_KEY } from '../paged/useInfiniteRiderOffers';
import { USE_RIDE_QUERY_KEY } from '../useRide';
import { USE_RIDE_CONVERSATION_QUERY_KEY } from '../useRideConversation';
import { USE_RIDE_DELIVERY_INFOS_QUERY_KEY } from '../useRideDeliveryInfos';
import { USE_RIDES_SUMMARY_QUERY_KEY } from '../useRidesSummary';
import {
  changeEntries,
  changeLatestList,
  editPages,
  withReplaced,
  writeEntry,
  type CacheChange,
  type PaginatedList,
} from './editCache';

type ConversationsList = PaginatedList<'conversations', RideConversation>;
type OffersList = PaginatedList<'offers', Offer>;
type RidesList = PaginatedList<'rides', Ride>;

interface RideChange extends CacheChange<'replace' | 'add'> {
  rideId: number;
  ride: Ride;
}

export async function handleRideChange(change: RideChange): Promise<void> {
  log('handleRideChange', `Handling ride ${change.rideId} change... Kind: ${change.kind}.`);
  await Promise.all([
    setRide(change),
    setRideInOffers(change),
    setRideInCurrentUserRides(change),
    setRideInConversations(change),
    setRideInConversation(change),
  ]);
}

async function setRide({ rideId, ride, answer }: RideChange): Promise<void> {
  await writeEntry([USE_RIDE_QUERY_KEY, { rideId }], ride, answer);
}

async function setRideInOffers({ ride, kind, answer }: RideChange): Promise<void> {
  if (kind !== 'replace') return;
  const replace = (list: OffersList) => replaceRideFromOffers(list, ride);
  await changeLatestList(USE_INFINITE_OFFERS_QUERY_KEY, replace, answer);
}

async function setRideInCurrentUserRides({ ride, kind, answer }: RideChange): Promise<void> {
  // Only the server knows whether the list's filters include the new ride: refetch the list and the counts.
  if (kind === 'add') {
    void invalidate(USE_INFINITE_CURRENT_USER_RIDES_QUERY_KEY);
    void invalidate(USE_RIDES_SUMMARY_QUERY_KEY);
    return;
  }
  const replace = (list: RidesList) => replaceRideInInfiniteCurrentUserRides(list, ride);
  await changeLatestList(USE_INFINITE_CURRENT_USER_RIDES_QUERY_KEY, replace, answer);
}

async function setRideInConversations({ ride, kind, answer }: RideChange): Promise<void> {
  if (kind !== 'replace') return;
  const replace = (list: ConversationsList) => replaceRideFromConversations(list, ride);
  await changeLatestList(USE_INFINITE_CONVERSATIONS_QUERY_KEY, replace, answer);
}

async function setRideInConversation({ rideId, ride, kind, answer }: RideChange): Promise<void> {
  if (kind !== 'replace') return;
  const replace = (conversation: RideConversation) => ({ ...conversation, ride });
  await changeEntries([USE_RIDE_CONVERSATION_QUERY_KEY, { rideId }], replace, answer);
}

const replaceRideInInfiniteCurrentUserRides = (list: RidesList, ride: Ride) =>
  editPages(list, 'rides', (rides) => withReplaced(rides, ride));

const replaceRideFromOffers = (list: OffersList, ride: Ride) =>
  editPages(list, 'offers', (offers) =>
    offers.map((offer) => (offer.ride_id === ride.id ? { ...offer, ride } : offer)),
  );

const replaceRideFromConversations = (list: ConversationsList, ride: Ride) =>
  editPages(list, 'conversations', (conversations) =>
    conversations.map((conversation) =>
      conversation.ride?.id === ride.id ? { ...conversation, ride } : conversation,
    ),
  );

interface DeliveryInfosChange extends CacheChange<'replace'> {
  rideId: number;
  deliveryInfos: RideDeliveryInfos;
}

export async function handleDeliveryInfosChange(change: DeliveryInfosChange): Promise<void> {
  log('handleDeliveryInfosChange', `Handling delivery infos change... Kind: ${change.kind}.`);
  await setRideDeliveryInfos(change);
}

async function setRideDeliveryInfos({ rideId, deliveryInfos }: DeliveryInfosChange): Promise<void> {
  await writeEntry([USE_RIDE_DELIVERY_INFOS_QUERY_KEY, { rideId }], deliveryInfos);
}
