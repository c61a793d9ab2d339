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
import { path } from '../transport/path';
import { request } from '../transport/request';
import type { ClientContext, PageArguments, RequestOptions } from '../transport/types';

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
  /** The carrier whom the owner writes to, with the route that matches. */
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

export const createRidesEndpoints = (context: ClientContext) => ({
  paginateSearchRides: (payload: SearchRidesData, options?: RequestOptions) =>
    request<RideSearchPage>({ ...context, method: 'POST', url: '/rides/search', payload, options }),

  paginateCurrentUserRides: (
    {
      page,
      perPage,
      search,
      state,
    }: PageArguments & { search?: string; state?: RideState | readonly RideState[] },
    options?: RequestOptions,
  ) =>
    request<{ rides: Ride[]; total_count: number }>({
      ...context,
      method: 'GET',
      url: '/rides/mine',
      payload: { page, per_page: perPage, search, state: state || undefined },
      options,
    }),

  getRidesSummary: (search?: string, options?: RequestOptions) =>
    request<RidesSummary>({ ...context, method: 'GET', url: '/rides/summary', payload: { search }, options }),

  getRide: ({ rideId }: RideArguments, options?: RequestOptions) =>
    request<Ride>({ ...context, method: 'GET', url: path`/rides/${rideId}`, options }),

  getRideMatchingRoutes: ({ rideId }: RideArguments, options?: RequestOptions) =>
    request<RideMatchingRoutes>({
      ...context,
      method: 'GET',
      url: path`/rides/${rideId}/matching_routes`,
      options,
    }),

  getDeliveryOptions: ({ category }: { category: DeliveryCategory }, options?: RequestOptions) =>
    request({ ...context, method: 'GET', url: '/delivery_options/', payload: { category }, options }),

  createRide: ({ ride }: { ride: NewRide }, options?: RequestOptions) =>
    request<Ride>({
      ...context,
      method: 'POST',
      url: '/rides',
      type: 'form-data',
      payload: jsonToFormData(ride, 'ride'),
      options,
    }),

  updateRide: (ride: RideUpdate, options?: RequestOptions) =>
    request<Ride>({ ...context, method: 'PUT', url: path`/rides/${ride.id}`, payload: ride, options }),

  uploadImage: ({ rideId, image }: RideArguments & { image: UploadFilePart }, options?: RequestOptions) =>
    request({
      ...context,
      method: 'POST',
      url: path`/rides/${rideId}/photos`,
      type: 'form-data',
      payload: jsonToFormData(image, 'photo[]'),
      options,
    }),

  uploadObjectImage: (
    { rideId, objectId, image }: RideArguments & { objectId: number; image: UploadFilePart },
    options?: RequestOptions,
  ) =>
    request({
      ...context,
      method: 'POST',
      url: path`/rides/${rideId}/objects/${objectId}/photos`,
      type: 'form-data',
      payload: jsonToFormData(image, 'photo[]'),
      options,
    }),

  deleteImage: ({ rideId, imageId }: RideArguments & { imageId: number }, options?: RequestOptions) =>
    request({ ...context, method: 'DELETE', url: path`/rides/${rideId}/photos/${imageId}`, options }),

  deleteObjectImage: (
    { rideId, objectId, imageId }: RideArguments & { objectId: number; imageId: number },
    options?: RequestOptions,
  ) =>
    request({
      ...context,
      method: 'DELETE',
      url: path`/rides/${rideId}/objects/${objectId}/photos/${imageId}`,
      options,
    }),

  deleteRide: ({ rideId }: RideArguments, options?: RequestOptions) =>
    request({ ...context, method: 'DELETE', url: path`/rides/${rideId}`, options }),

  publishRide: (rideId: number, options?: RequestOptions) =>
    request({ ...context, method: 'POST', url: path`/rides/${rideId}/publish`, options }),

  publishStandbyRide: (rideId: number, options?: RequestOptions) =>
    request({ ...context, method: 'POST', url: path`/rides/${rideId}/end_standby`, options }),

  reportRide: ({ rideId, reason }: RideArguments & { reason: ReportReason }, options?: RequestOptions) =>
    request({
      ...context,
      method: 'POST',
      url: path`/rides/${rideId}/report`,
      payload: { ride_report: { reason } },
      options,
    }),

  estimateRide: (payload: EstimateRidePayload, options?: RequestOptions) =>
    request<RideEstimate>({ ...context, method: 'POST', url: '/rides/estimate', payload, options }),

  createRideOffer: (
    { rideId, userId, routeId, pickupSlot, depositSlot, price, message }: NewOffer,
    options?: RequestOptions,
  ) =>
    request<Offer>({
      ...context,
      method: 'POST',
      url: path`/rides/${rideId}/offers`,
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
    request<Offer>({ ...context, method: 'GET', url: path`/rides/${rideId}/offers/${offerId}`, options }),

  rejectRideOffer: ({ rideId, offerId }: OfferArguments, options?: RequestOptions) =>
    request({ ...context, method: 'POST', url: path`/rides/${rideId}/offers/${offerId}/reject`, options }),

  updateRideOffer: (
    {
      rideId,
      offerId,
      offer,
    }: OfferArguments & { offer: Partial<Pick<Offer, 'pickup_slot' | 'deposit_slot'>> },
    options?: RequestOptions,
  ) =>
    request<Offer>({
      ...context,
      method: 'PUT',
      url: path`/rides/${rideId}/offers/${offerId}`,
      payload: { offer },
      options,
    }),

  getRideOfferProposals: ({ rideId, offerId }: OfferArguments, options?: RequestOptions) =>
    request<OfferProposal[]>({
      ...context,
      method: 'GET',
      url: path`/rides/${rideId}/offers/${offerId}/offer_proposals`,
      options,
    }),

  createRideOfferProposal: (
    { rideId, offerId, amount }: OfferArguments & { amount: number },
    options?: RequestOptions,
  ) =>
    request<OfferProposal>({
      ...context,
      method: 'POST',
      url: path`/rides/${rideId}/offers/${offerId}/offer_proposals`,
      payload: { price: amount, message: '' },
      options,
    }),

  rejectRideOfferProposal: (
    { rideId, offerId, offerProposalId }: OfferProposalArguments,
    options?: RequestOptions,
  ) =>
    request({
      ...context,
      method: 'POST',
      url: path`/rides/${rideId}/offers/${offerId}/offer_proposals/${offerProposalId}/reject`,
      options,
    }),

  acceptRideOfferProposal: (
    { rideId, offerId, offerProposalId }: OfferProposalArguments,
    options?: RequestOptions,
  ) =>
    request({
      ...context,
      method: 'POST',
      url: path`/rides/${rideId}/offers/${offerId}/offer_proposals/${offerProposalId}/accept`,
      options,
    }),

  confirmPickUp: ({ rideId, offerId }: OfferArguments, options?: RequestOptions) =>
    request({
      ...context,
      method: 'POST',
      url: path`/rides/${rideId}/offers/${offerId}/deliveries/pick_up`,
      options,
    }),

  completeRide: (
    { rideId, deliveryConfirmationCode }: RideArguments & { deliveryConfirmationCode?: number },
    options?: RequestOptions,
  ) =>
    request({
      ...context,
      method: 'POST',
      url: path`/rides/${rideId}/complete`,
      payload: { delivery_confirmation_code: deliveryConfirmationCode },
      options,
    }),

  getRideDeliveryInfos: ({ rideId }: RideArguments, options?: RequestOptions) =>
    request<{ information?: RideDeliveryInfos | null }>({
      ...context,
      method: 'GET',
      // The server wants the last slash here, and only here.
      url: path`/rides/${rideId}/ride_delivery_information/`,
      options,
    }),

  createRideDeliveryInfos: (
    { rideId, deliveryInfos }: RideArguments & { deliveryInfos: RideDeliveryInfosChanges },
    options?: RequestOptions,
  ) =>
    request<{ information: RideDeliveryInfos }>({
      ...context,
      method: 'POST',
      url: path`/rides/${rideId}/ride_delivery_information`,
      payload: { ride_delivery_information: deliveryInfos },
      options,
    }),

  updateRideDeliveryInfos: (
    { rideId, deliveryInfos }: RideArguments & { deliveryInfos: RideDeliveryInfosChanges },
    options?: RequestOptions,
  ) =>
    request<{ information: RideDeliveryInfos }>({
      ...context,
      method: 'PUT',
      url: path`/rides/${rideId}/ride_delivery_information`,
      payload: { ride_delivery_information: deliveryInfos },
      options,
    }),

  getRideRating: ({ rideId }: RideArguments, options?: RequestOptions) =>
    request<{ ratings: RideRating[] }>({
      ...context,
      method: 'GET',
      url: path`/rides/${rideId}/ratings`,
      options,
    }),

  setRideRating: (
    { rideId, rating }: RideArguments & { rating: Omit<RideRating, 'id' | 'evaluator' | 'created_at'> },
    options?: RequestOptions,
  ) =>
    request({
      ...context,
      method: 'POST',
      url: path`/rides/${rideId}/ratings`,
      payload: { ride_rating: rating },
      options,
    }),

  getRideConversation: ({ rideId, conversationId }: ConversationArguments, options?: RequestOptions) =>
    request<RideConversation>({
      ...context,
      method: 'GET',
      url: path`/rides/${rideId}/conversations/${conversationId}`,
      options,
    }),

  paginateRideConversations: (
    { rideId, page, perPage }: RideArguments & PageArguments,
    options?: RequestOptions,
  ) =>
    request<{ conversations: RideConversation[]; total_pages: number; total_count: number }>({
      ...context,
      method: 'GET',
      url: path`/rides/${rideId}/conversations`,
      payload: { page, per_page: perPage },
      options,
    }),

  sendMessage: (
    { rideId, conversationId, message }: ConversationArguments & { message: string },
    options?: RequestOptions,
  ) =>
    request<Message>({
      ...context,
      method: 'POST',
      url: path`/rides/${rideId}/conversations/${conversationId}/messages`,
      payload: { message: { body: message } },
      options,
    }),

  archiveRideConversation: ({ rideId, conversationId }: ConversationArguments, options?: RequestOptions) =>
    request({
      ...context,
      method: 'DELETE',
      url: path`/rides/${rideId}/conversations/${conversationId}/trash`,
      options,
    }),

  reportRideConversation: ({ rideId, conversationId }: ConversationArguments, options?: RequestOptions) =>
    request({
      ...context,
      method: 'POST',
      url: path`/rides/${rideId}/conversations/${conversationId}/report`,
      options,
    }),

  getCancellationReasons: ({ rideId, offerId }: OfferArguments, options?: RequestOptions) =>
    request<{ reasons_available: CancellationReason[] }>({
      ...context,
      method: 'GET',
      url: path`/rides/${rideId}/offers/${offerId}/offer_cancellations/reasons_available`,
      options,
    }),

  validateCancellation: (
    { rideId, reasonId, republishRide, deleteRide }: Cancellation,
    options?: RequestOptions,
  ) =>
    request<{ ride: Ride }>({
      ...context,
      method: 'POST',
      url: path`/rides/${rideId}/cancel`,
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
    request({
      ...context,
      method: 'POST',
      url: path`/rides/${rideId}/offers/${offerId}/offer_cancellations/${offerCancellationId}/${action}`,
      options,
    }),
});
