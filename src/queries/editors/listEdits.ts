import type { DeliveryPoint } from '@/api/records/deliveryPoint';
import type { Offer } from '@/api/records/offer';
import type { CreditCard } from '@/api/records/payments';
import type { Ride } from '@/api/records/ride';
import type { RideConversation } from '@/api/records/rideConversation';
import type { Route } from '@/api/records/route';
import type { InfiniteData } from '@tanstack/react-query';

/** Pages as the server sends them: items under the name of what they are. Totals beside them are left alone. */
type PaginatedList<Name extends string, Item> = InfiniteData<Record<Name, Item[]>>;

export type ConversationsList = PaginatedList<'conversations', RideConversation>;
export type DeliveryPointsList = PaginatedList<'delivery_points', DeliveryPoint>;
export type OffersList = PaginatedList<'offers', Offer>;
export type RidesList = PaginatedList<'rides', Ride>;
export type RoutesList = PaginatedList<'routes', Route>;

function editPages<Name extends string, Item>(
  list: PaginatedList<Name, Item>,
  name: Name,
  edit: (items: Item[], pageIndex: number) => Item[],
): PaginatedList<Name, Item> {
  return { ...list, pages: list.pages.map((page, index) => ({ ...page, [name]: edit(page[name], index) })) };
}

const without = <Item extends { id: number }>(items: Item[], id: number) =>
  items.filter((item) => item.id !== id);

const withReplaced = <Item extends { id: number }>(items: Item[], record: Item) =>
  items.map((item) => (item.id === record.id ? record : item));

export const removeConversationFromConversations = (list: ConversationsList, conversationId: number) =>
  editPages(list, 'conversations', (conversations) => without(conversations, conversationId));

export const removeDeliveryPointInDeliveryPoints = (list: DeliveryPointsList, deliveryPointId: number) =>
  editPages(list, 'delivery_points', (deliveryPoints) => without(deliveryPoints, deliveryPointId));

export const removeCreditCardInCreditCards = (creditCards: CreditCard[], creditCardId: number) =>
  without(creditCards, creditCardId);

export const replaceOfferInOffers = (list: OffersList, offer: Offer) =>
  editPages(list, 'offers', (offers) => withReplaced(offers, offer));

export const replaceRideInInfiniteCurrentUserRides = (list: RidesList, ride: Ride) =>
  editPages(list, 'rides', (rides) => withReplaced(rides, ride));

export const replaceRouteFromRoutes = (list: RoutesList, route: Route) =>
  editPages(list, 'routes', (routes) => withReplaced(routes, route));

export const addOfferInOffers = (list: OffersList, offer: Offer) =>
  editPages(list, 'offers', (offers, pageIndex) => (pageIndex === 0 ? [offer, ...offers] : offers));

export const addRideInCurrentUserRides = (list: RidesList, ride: Ride) =>
  editPages(list, 'rides', (rides, pageIndex) => (pageIndex === 0 ? [ride, ...rides] : rides));

export const addRouteFromRoutes = (list: RoutesList, route: Route) =>
  editPages(list, 'routes', (routes, pageIndex) =>
    pageIndex === list.pages.length - 1 ? [...routes, route] : routes,
  );

export const replaceRideFromOffers = (list: OffersList, ride: Ride) =>
  editPages(list, 'offers', (offers) =>
    offers.map((offer) => (offer.ride_id === ride.id ? { ...offer, ride } : offer)),
  );

export const replaceRideFromConversations = (list: ConversationsList, ride: Ride) =>
  editPages(list, 'conversations', (conversations) =>
    conversations.map((conversation) =>
      conversation.ride.id === ride.id ? { ...conversation, ride } : conversation,
    ),
  );
