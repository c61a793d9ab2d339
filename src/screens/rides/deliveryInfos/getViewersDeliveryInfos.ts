import type { Offer } from '@/api/records/offer';
import type { OfferSlot } from '@/api/records/offerSlot';
import type { Ride } from '@/api/records/ride';
import type { RideDeliveryInfos } from '@/api/records/rideDeliveryInfos';
import type { Translate } from '@/i18n/types';
import { getPickupDeliverySmallInfosFromRide } from './getPickupDeliverySmallInfos';
import type {
  PickupDeliveryContactInfos,
  PickupDeliveryInfosData,
  PickupDeliverySectionData,
  RideEnd,
} from './types';

interface RideAndInfos {
  ride: Ride;
  deliveryInfos?: RideDeliveryInfos;
}

interface EndOfDelivery extends RideAndInfos {
  kind: RideEnd;
}

/** Visitors see the towns, floors and lifts. */
export function getDefaultDeliveryInfosData(ride: Ride): PickupDeliveryInfosData {
  return forBothEnds((kind) => getPublicSection({ ride, kind }));
}

/** Owners always see the contacts, and the streets once the ride is booked. */
export function getOwnerPickupDeliveryInfosData({
  ride,
  deliveryInfos,
  offer,
  t,
}: RideAndInfos & { offer?: Offer; t: Translate<'commons'> }): PickupDeliveryInfosData {
  const isInProgress = ride.state === 'in_progress';
  const isInProgressOrCompleted = isInProgress || ride.state === 'completed';

  return forBothEnds((kind) => ({
    ...getPublicSection({ ride, deliveryInfos, kind }),
    addressSubTitle: getAddressFromRideAndDeliveryInfos({ ride, deliveryInfos, kind }),
    allowAddressCopy: isInProgress,
    ...(isInProgressOrCompleted && getTime(getSlot(offer, kind))),
    ...(deliveryInfos && {
      contactInfos: getOwnerContactInfos({ deliveryInfos, ownerStatus: ride.owner_status, kind, t }),
      additionalInfos: deliveryInfos[`${kind}_extra_information`],
    }),
  }));
}

/** The engaged carrier sees streets and contacts only while the ride is in progress. */
export function getRiderDeliveryInfosData({
  ride,
  deliveryInfos,
  offer,
}: RideAndInfos & { offer?: Offer }): PickupDeliveryInfosData {
  const isInProgress = ride.state === 'in_progress';
  const isInProgressOrCompleted = isInProgress || ride.state === 'completed';

  return forBothEnds((kind) => ({
    ...getPublicSection({ ride, deliveryInfos, kind }),
    ...(isInProgressOrCompleted && getTime(getSlot(offer, kind))),
    ...(isInProgress && {
      addressSubTitle: getAddressFromRideAndDeliveryInfos({ ride, deliveryInfos, kind }),
      allowAddressCopy: true,
      contactInfos: deliveryInfos && { ...getContact(deliveryInfos, kind), showActions: true },
    }),
    additionalInfos: deliveryInfos?.[`${kind}_extra_information`],
  }));
}

/** The street, for rides that are prepaid, in progress or completed. */
function getAddressFromRideAndDeliveryInfos({ ride, deliveryInfos, kind }: EndOfDelivery) {
  const isAgreed = ride.is_automatic || ride.state === 'in_progress' || ride.state === 'completed';
  return (isAgreed && deliveryInfos?.[`${kind}_address`]) || null;
}

interface OwnersEnd {
  deliveryInfos: RideDeliveryInfos;
  ownerStatus: Ride['owner_status'];
  kind: RideEnd;
  t: Translate<'commons'>;
}

/** Owners see themselves as "(vous)" at their own end, without buttons to call. */
function getOwnerContactInfos({
  deliveryInfos,
  ownerStatus,
  kind,
  t,
}: OwnersEnd): PickupDeliveryContactInfos {
  const isOwnEnd = kind === (ownerStatus === 'sender' ? 'from' : 'to');
  const { name, phoneNumber } = getContact(deliveryInfos, kind);
  return { name: isOwnEnd ? `${name} (${t('you')})`.trim() : name, phoneNumber, showActions: !isOwnEnd };
}

function getContact(deliveryInfos: RideDeliveryInfos, kind: RideEnd) {
  return {
    name: deliveryInfos[`${kind}_contact_name`] ?? '',
    phoneNumber: deliveryInfos[`${kind}_contact_phone`],
  };
}

function getPublicSection({ ride, deliveryInfos, kind }: EndOfDelivery): PickupDeliverySectionData {
  const [postalCode, city] = deliveryInfos
    ? [deliveryInfos[`${kind}_postal_code`], deliveryInfos[`${kind}_city`]]
    : [ride[`${kind}_address_postal_code`], ride[`${kind}_address_city`]];
  return {
    addressTitle: [postalCode, city].filter(Boolean).join(' '),
    smallInfos: getPickupDeliverySmallInfosFromRide({ ride, kind }),
  };
}

function getSlot(offer: Offer | undefined, kind: RideEnd): OfferSlot | null | undefined {
  return kind === 'from' ? offer?.pickup_slot : offer?.deposit_slot;
}

function getTime(slot: OfferSlot | null | undefined) {
  return slot && { date: slot.date, slot: slot.slot, startTime: slot.start_time, endTime: slot.end_time };
}

function forBothEnds(getSection: (kind: RideEnd) => PickupDeliverySectionData): PickupDeliveryInfosData {
  return { pickup: getSection('from'), delivery: getSection('to') };
}
