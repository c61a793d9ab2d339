import type { Offer } from '@/api/records/offer';
import type { Ride } from '@/api/records/ride';
import type { RideConversation } from '@/api/records/rideConversation';
import type { RideDeliveryInfos } from '@/api/records/rideDeliveryInfos';
import { log } from '@/core/log';
import { USE_INFINITE_CONVERSATIONS_QUERY_KEY } from '../paged/useInfiniteConversations';
import { USE_INFINITE_CURRENT_USER_RIDES_QUERY_KEY } from '../paged/useInfiniteCurrentUserRides';
import { USE_INFINITE_OFFERS_QUERY_KEY } from '../paged/useInfiniteRiderOffers';
import { USE_RIDE_QUERY_KEY } from '../useRide';
import { USE_RIDE_CONVERSATION_QUERY_KEY } from '../useRideConversation';
import { USE_RIDE_DELIVERY_INFOS_QUERY_KEY } from '../useRideDeliveryInfos';
import {
  changeEntries,
  changeLatestList,
  editPages,
  refuseKind,
  withReplaced,
  writeEntry,
  type DataChangeKind,
  type PaginatedList,
} from './editCache';

type ConversationsList = PaginatedList<'conversations', RideConversation>;
type OffersList = PaginatedList<'offers', Offer>;
type RidesList = PaginatedList<'rides', Ride>;

interface RideChange {
  rideId: number;
  ride: Ride;
  kind: DataChangeKind;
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

async function setRide({ rideId, ride }: RideChange): Promise<void> {
  await writeEntry([USE_RIDE_QUERY_KEY, { rideId }], ride);
}

async function setRideInOffers({ ride, kind }: RideChange): Promise<void> {
  if (kind !== 'replace') return;
  await changeLatestList<OffersList>(USE_INFINITE_OFFERS_QUERY_KEY, (list) =>
    replaceRideFromOffers(list, ride),
  );
}

async function setRideInCurrentUserRides({ ride, kind }: RideChange): Promise<void> {
  await changeLatestList<RidesList>(USE_INFINITE_CURRENT_USER_RIDES_QUERY_KEY, (list) => {
    if (kind === 'replace') return replaceRideInInfiniteCurrentUserRides(list, ride);
    if (kind === 'add') return addRideInCurrentUserRides(list, ride);
    return refuseKind('handleRideChangeInInfiniteCurrentUserRidesQuery');
  });
}

async function setRideInConversations({ ride, kind }: RideChange): Promise<void> {
  if (kind !== 'replace') return;
  await changeLatestList<ConversationsList>(USE_INFINITE_CONVERSATIONS_QUERY_KEY, (list) =>
    replaceRideFromConversations(list, ride),
  );
}

async function setRideInConversation({ rideId, ride, kind }: RideChange): Promise<void> {
  if (kind !== 'replace') return;
  await changeEntries<RideConversation>([USE_RIDE_CONVERSATION_QUERY_KEY, { rideId }], (conversation) => ({
    ...conversation,
    ride,
  }));
}

const replaceRideInInfiniteCurrentUserRides = (list: RidesList, ride: Ride) =>
  editPages(list, 'rides', (rides) => withReplaced(rides, ride));

const addRideInCurrentUserRides = (list: RidesList, ride: Ride) =>
  editPages(list, 'rides', (rides, pageIndex) => (pageIndex === 0 ? [ride, ...rides] : rides));

const replaceRideFromOffers = (list: OffersList, ride: Ride) =>
  editPages(list, 'offers', (offers) =>
    offers.map((offer) => (offer.ride_id === ride.id ? { ...offer, ride } : offer)),
  );

const replaceRideFromConversations = (list: ConversationsList, ride: Ride) =>
  editPages(list, 'conversations', (conversations) =>
    conversations.map((conversation) =>
      conversation.ride.id === ride.id ? { ...conversation, ride } : conversation,
    ),
  );

interface DeliveryInfosChange {
  rideId: number;
  deliveryInfos: RideDeliveryInfos;
  kind: DataChangeKind;
}

export async function handleDeliveryInfosChange(change: DeliveryInfosChange): Promise<void> {
  log('handleDeliveryInfosChange', `Handling delivery infos change... Kind: ${change.kind}.`);
  await setRideDeliveryInfos(change);
}

async function setRideDeliveryInfos({ rideId, deliveryInfos }: DeliveryInfosChange): Promise<void> {
  await writeEntry([USE_RIDE_DELIVERY_INFOS_QUERY_KEY, { rideId }], deliveryInfos);
}
