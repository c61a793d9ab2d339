import { toFrenchDateTime } from '../clock';
import { isOver } from '../rules/offers';
import type { PhotoRecord, RidePlace, RideRecord } from '../store/records';
import { viewDeliveryPoint } from './delivery-points';
import { addPrefix } from './prefix';
import { viewUserSummary } from './users';
import { viewFile, type Viewer } from './viewer';

/** A ride as the viewer may see it: prices, addresses and codes are for its owner and its booked carrier. */
export function viewRide(viewer: Viewer, ride: RideRecord) {
  const { store, user } = viewer;
  const offers = store.offers.filter(({ ride_id }) => ride_id === ride.id);
  const ownOffer = offers.find(({ user_id }) => user_id === user.id);
  const booked = store.offers.get(ride.accepted_offer_id);
  const countedOffers = offers.filter((offer) => !isOver(offer));
  const isOwner = ride.owner_id === user.id;
  const isParty = isOwner || booked?.user_id === user.id;
  const showsStreet = isOwner || (isParty && ride.state === 'in_progress');
  return {
    id: ride.id,
    slug: ride.slug,
    title: ride.title,
    state: ride.state,
    environment: ride.environment,
    is_automatic: ride.is_automatic,
    is_passenger: ride.is_passenger,
    mine: isOwner,
    owner_status: ride.owner_status,
    owner_id: ride.owner_id,
    owner: viewUserSummary(viewer, store.users.require(ride.owner_id), booked),
    api_application_id: ride.api_application?.id ?? null,
    api_application: ride.api_application,
    offers_count: ride.unlisted_offers_count + countedOffers.length,
    offers_made_by_others_count:
      ride.unlisted_offers_count + countedOffers.filter((offer) => offer !== ownOffer).length,
    current_offer_id: ownOffer?.id ?? null,
    current_offer_state: ownOffer?.state ?? null,
    ...viewPlace(ride.from, 'from', { isOwner, showsStreet }),
    ...viewPlace(ride.to, 'to', { isOwner, showsStreet }),
    from_pickup_date: toFrenchDateTime(ride.from_pickup_day, '00:00:00'),
    to_pickup_date: toFrenchDateTime(ride.to_pickup_day, '23:59:59'),
    rider_price: ride.rider_price,
    price_formula: ride.price_formula,
    // Null tells the app that this move is described by a list of objects, which the owner can edit.
    volume: isOwner && ride.has_inventory ? null : ride.volume,
    volume_only_for_pro: ride.volume_only_for_pro,
    has_heavy_objects: ride.has_heavy_objects,
    ride_objects_attributes: ride.objects.map((object) => ({
      ...object,
      photos: viewPhotos(viewer, object.photos),
    })),
    photos: viewPhotos(viewer, ride.photos),
    rider_extra_information: ride.rider_extra_information,
    ride_delivery_options: ride.delivery_options.map(
      ({ title, applicable_on_pickup, applicable_on_delivery }) => ({
        delivery_option: { category: 'handling', title },
        applicable_on_pickup,
        applicable_on_delivery,
      }),
    ),
    seller_availabilities: ride.seller_availabilities,
    buyer_availabilities: ride.buyer_availabilities,
    created_at: ride.created_at,
    ...(isParty && {
      delivery_state: ride.delivery_state,
      rider: booked ? viewUserSummary(viewer, store.users.require(booked.user_id), booked) : null,
    }),
    ...(isOwner && viewForOwner(viewer, ride)),
  };
}

function viewForOwner({ store }: Viewer, ride: RideRecord) {
  const conversation =
    ride.accepted_offer_id && store.conversations.find(({ offer_id }) => offer_id === ride.accepted_offer_id);
  const viewSaved = (id: number | null) => {
    const point = store.deliveryPoints.get(id);
    return point ? viewDeliveryPoint(point) : null;
  };
  return {
    price: ride.price,
    accepted_offer_id: ride.accepted_offer_id,
    accepted_conversation_id: conversation ? conversation.id : null,
    waiting_for_payment_offer_id: ride.waiting_for_payment_offer_id,
    from_delivery_point: viewSaved(ride.from.delivery_point_id),
    to_delivery_point: viewSaved(ride.to.delivery_point_id),
    seller_tracking: ride.seller_tracking,
    buyer_tracking: ride.buyer_tracking,
    ...(ride.state === 'in_progress' && { delivery_confirmation_code: ride.delivery_confirmation_code }),
  };
}

function viewPlace<Side extends 'from' | 'to'>(
  place: RidePlace,
  side: Side,
  { isOwner, showsStreet }: { isOwner: boolean; showsStreet: boolean },
) {
  return addPrefix(side, {
    address: isOwner ? place.address : `${place.city}, ${place.country}`,
    ...(showsStreet && { address_street_name: place.street_name }),
    address_city: place.city,
    address_postal_code: place.postal_code,
    address_country: place.country,
    lat: place.lat,
    lng: place.lng,
    is_flexible: place.is_flexible,
    need_help: place.need_help,
    need_help_floor: place.need_help_floor,
    need_help_elevator: place.need_help_elevator,
    need_help_furniture_lift: place.need_help_furniture_lift,
  });
}

function viewPhotos(viewer: Viewer, photos: PhotoRecord[]) {
  return photos.map(({ id, path }) => ({ id, url_key: viewFile(viewer, path) }));
}
