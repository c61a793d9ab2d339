import type { CancellationContestationAction } from '../enumerations/cancellations';
import type { DeliveryCategory } from '../enumerations/deliveryOptions';
import type { ReportReason, RideState } from '../enumerations/rides';
import type { Message } from '../records/message';
import type { EstimateRidePayload, NewRide, RideEstimate, RideUpdate } from '../records/newRide';
import type { Offer } from '../records/offer';
import type { CancellationReason } from '../records/offerCancellation';
import type { OfferProposal } from '../records/offerProposal';
import type { OfferSlot } from '../records/offerSlot';
import type { Ride } from '../records/ride';
import type { RideConversation } from '../records/rideConversation';
import type { RideDeliveryInfos, RideDeliveryInfosChanges } from '../records/rideDeliveryInfos';
import type { RideRating } from '../records/rideRating';
import type { RideSearchPage, SearchRidesData } from '../records/rideSearch';
import type { RideMatchingRoutes } from '../records/route';
import type { RidesSummary } from '../records/summaries';
import { jsonToFormData, type UploadFilePart } from '../transport/jsonToFormData';
import { defineEndpoints } from '../transport/defineEndpoints';
import { path } from '../transport/path';
import type { PageArguments, RequestOptions } from '../transport/types';

interface RideArguments {
  rideId: number;
}

interface OfferArguments extends RideArguments {
  offerId: number;
}

interface OfferProposalArguments extends OfferArguments {
  offerProposalId: number;
}

interface ConversationArguments extends RideArguments {
  conversationId: number;
}

interface NewOffer extends RideArguments {
  /** If an owner writes to a carrier: the carrier, and the carrier's route that matches the ride. */
  userId?: number;
  routeId?: number;
  pickupSlot?: OfferSlot;
  depositSlot?: OfferSlot;
  price?: number;
  message?: string;
}

interface Cancellation extends RideArguments {
  reasonId: CancellationReason['id'];
  republishRide?: boolean;
  deleteRide?: boolean;
}

export const createRidesEndpoints = defineEndpoints(({ get, post, put, remove }) => ({
  paginateSearchRides: (payload: SearchRidesData, options?: RequestOptions) =>
    post<RideSearchPage>('/rides/search', { payload, options }),

  paginateCurrentUserRides: (
    {
      page,
      perPage,
      search,
      state,
    }: PageArguments & { search?: string; state?: RideState | readonly RideState[] },
    options?: RequestOptions,
  ) =>
    get<{ rides: Ride[]; total_count: number }>('/rides/mine', {
      payload: { page, per_page: perPage, search, state: state || undefined },
      options,
    }),

  getRidesSummary: (search?: string, options?: RequestOptions) =>
    get<RidesSummary>('/rides/summary', { payload: { search }, options }),

  getRide: ({ rideId }: RideArguments, options?: RequestOptions) =>
    get<Ride>(path`/rides/${rideId}`, { options }),

  getRideMatchingRoutes: ({ rideId }: RideArguments, options?: RequestOptions) =>
    get<RideMatchingRoutes>(path`/rides/${rideId}/matching_routes`, { options }),

  getDeliveryOptions: ({ category }: { category: DeliveryCategory }, options?: RequestOptions) =>
    get('/delivery_options/', { payload: { category }, options }),

  createRide: ({ ride }: { ride: NewRide }, options?: RequestOptions) =>
    post<Ride>('/rides', { payload: jsonToFormData(ride, 'ride'), options }),

  updateRide: (ride: RideUpdate, options?: RequestOptions) =>
    put<Ride>(path`/rides/${ride.id}`, { payload: ride, options }),

  uploadImage: ({ rideId, image }: RideArguments & { image: UploadFilePart }, options?: RequestOptions) =>
    post(path`/rides/${rideId}/photos`, { payload: jsonToFormData(image, 'photo[]'), options }),

  uploadObjectImage: (
    { rideId, objectId, image }: RideArguments & { objectId: number; image: UploadFilePart },
    options?: RequestOptions,
  ) =>
    post(path`/rides/${rideId}/objects/${objectId}/photos`, {
      payload: jsonToFormData(image, 'photo[]'),
      options,
    }),

  deleteImage: ({ rideId, imageId }: RideArguments & { imageId: number }, options?: RequestOptions) =>
    remove(path`/rides/${rideId}/photos/${imageId}`, { options }),

  deleteObjectImage: (
    { rideId, objectId, imageId }: RideArguments & { objectId: number; imageId: number },
    options?: RequestOptions,
  ) => remove(path`/rides/${rideId}/objects/${objectId}/photos/${imageId}`, { options }),

  deleteRide: ({ rideId }: RideArguments, options?: RequestOptions) =>
    remove(path`/rides/${rideId}`, { options }),

  publishRide: (rideId: number, options?: RequestOptions) =>
    post(path`/rides/${rideId}/publish`, { options }),

  publishStandbyRide: (rideId: number, options?: RequestOptions) =>
    post(path`/rides/${rideId}/end_standby`, { options }),

  reportRide: ({ rideId, reason }: RideArguments & { reason: ReportReason }, options?: RequestOptions) =>
    post(path`/rides/${rideId}/report`, { payload: { ride_report: { reason } }, options }),

  estimateRide: (payload: EstimateRidePayload, options?: RequestOptions) =>
    post<RideEstimate>('/rides/estimate', { payload, options }),

  createRideOffer: (
    { rideId, userId, routeId, pickupSlot, depositSlot, price, message }: NewOffer,
    options?: RequestOptions,
  ) =>
    post<Offer>(path`/rides/${rideId}/offers`, {
      payload: {
        offer: {
          ride_id: rideId,
          user_id: userId,
          route_id: routeId,
          pickup_slot: pickupSlot,
          deposit_slot: depositSlot,
          price,
          message,
        },
      },
      options,
    }),

  getRideOffer: ({ rideId, offerId }: OfferArguments, options?: RequestOptions) =>
    get<Offer>(path`/rides/${rideId}/offers/${offerId}`, { options }),

  rejectRideOffer: ({ rideId, offerId }: OfferArguments, options?: RequestOptions) =>
    post(path`/rides/${rideId}/offers/${offerId}/reject`, { options }),

  updateRideOffer: (
    {
      rideId,
      offerId,
      offer,
    }: OfferArguments & { offer: Partial<Pick<Offer, 'pickup_slot' | 'deposit_slot'>> },
    options?: RequestOptions,
  ) => put<Offer>(path`/rides/${rideId}/offers/${offerId}`, { payload: { offer }, options }),

  getRideOfferProposals: ({ rideId, offerId }: OfferArguments, options?: RequestOptions) =>
    get<OfferProposal[]>(path`/rides/${rideId}/offers/${offerId}/offer_proposals`, { options }),

  createRideOfferProposal: (
    { rideId, offerId, amount }: OfferArguments & { amount: number },
    options?: RequestOptions,
  ) =>
    post<OfferProposal>(path`/rides/${rideId}/offers/${offerId}/offer_proposals`, {
      payload: { price: amount, message: '' },
      options,
    }),

  rejectRideOfferProposal: (
    { rideId, offerId, offerProposalId }: OfferProposalArguments,
    options?: RequestOptions,
  ) => post(path`/rides/${rideId}/offers/${offerId}/offer_proposals/${offerProposalId}/reject`, { options }),

  acceptRideOfferProposal: (
    { rideId, offerId, offerProposalId }: OfferProposalArguments,
    options?: RequestOptions,
  ) => post(path`/rides/${rideId}/offers/${offerId}/offer_proposals/${offerProposalId}/accept`, { options }),

  confirmPickUp: ({ rideId, offerId }: OfferArguments, options?: RequestOptions) =>
    post(path`/rides/${rideId}/offers/${offerId}/deliveries/pick_up`, { options }),

  completeRide: (
    { rideId, deliveryConfirmationCode }: RideArguments & { deliveryConfirmationCode?: number },
    options?: RequestOptions,
  ) =>
    post(path`/rides/${rideId}/complete`, {
      payload: { delivery_confirmation_code: deliveryConfirmationCode },
      options,
    }),

  getRideDeliveryInfos: ({ rideId }: RideArguments, options?: RequestOptions) =>
    // Only this endpoint needs a slash at the end.
    get<{ information?: RideDeliveryInfos | null }>(path`/rides/${rideId}/ride_delivery_information/`, {
      options,
    }),

  createRideDeliveryInfos: (
    { rideId, deliveryInfos }: RideArguments & { deliveryInfos: RideDeliveryInfosChanges },
    options?: RequestOptions,
  ) =>
    post<{ information: RideDeliveryInfos }>(path`/rides/${rideId}/ride_delivery_information`, {
      payload: { ride_delivery_information: deliveryInfos },
      options,
    }),

  updateRideDeliveryInfos: (
    { rideId, deliveryInfos }: RideArguments & { deliveryInfos: RideDeliveryInfosChanges },
    options?: RequestOptions,
  ) =>
    put<{ information: RideDeliveryInfos }>(path`/rides/${rideId}/ride_delivery_information`, {
      payload: { ride_delivery_information: deliveryInfos },
      options,
    }),

  getRideRating: ({ rideId }: RideArguments, options?: RequestOptions) =>
    get<{ ratings: RideRating[] }>(path`/rides/${rideId}/ratings`, { options }),

  setRideRating: (
    { rideId, rating }: RideArguments & { rating: Omit<RideRating, 'id' | 'evaluator' | 'created_at'> },
    options?: RequestOptions,
  ) => post(path`/rides/${rideId}/ratings`, { payload: { ride_rating: rating }, options }),

  getRideConversation: ({ rideId, conversationId }: ConversationArguments, options?: RequestOptions) =>
    get<RideConversation>(path`/rides/${rideId}/conversations/${conversationId}`, { options }),

  paginateRideConversations: (
    { rideId, page, perPage }: RideArguments & PageArguments,
    options?: RequestOptions,
  ) =>
    get<{ conversations: RideConversation[]; total_pages: number; total_count: number }>(
      path`/rides/${rideId}/conversations`,
      { payload: { page, per_page: perPage }, options },
    ),

  sendMessage: (
    { rideId, conversationId, message }: ConversationArguments & { message: string },
    options?: RequestOptions,
  ) =>
    post<Message>(path`/rides/${rideId}/conversations/${conversationId}/messages`, {
      payload: { message: { body: message } },
      options,
    }),

  archiveRideConversation: ({ rideId, conversationId }: ConversationArguments, options?: RequestOptions) =>
    remove(path`/rides/${rideId}/conversations/${conversationId}/trash`, { options }),

  reportRideConversation: ({ rideId, conversationId }: ConversationArguments, options?: RequestOptions) =>
    post(path`/rides/${rideId}/conversations/${conversationId}/report`, { options }),

  getCancellationReasons: ({ rideId, offerId }: OfferArguments, options?: RequestOptions) =>
    get<{ reasons_available: CancellationReason[] }>(
      path`/rides/${rideId}/offers/${offerId}/offer_cancellations/reasons_available`,
      { options },
    ),

  validateCancellation: (
    { rideId, reasonId, republishRide, deleteRide }: Cancellation,
    options?: RequestOptions,
  ) =>
    post<{ ride: Ride }>(path`/rides/${rideId}/cancel`, {
      payload: {
        ride_cancellation: { reason: reasonId, republish_ride: republishRide, delete_ride: deleteRide },
      },
      options,
    }),

  cancellationContestationAction: (
    {
      rideId,
      offerId,
      offerCancellationId,
      action,
    }: OfferArguments & { offerCancellationId: number; action: CancellationContestationAction },
    options?: RequestOptions,
  ) =>
    post(path`/rides/${rideId}/offers/${offerId}/offer_cancellations/${offerCancellationId}/${action}`, {
      options,
    }),
}));
