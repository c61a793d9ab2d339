import type { PickupDeliveryInfosData, PickupDeliverySectionData } from '../../rides/deliveryInfos/types';
import type { RouteSideValues, RouteStepValues } from '../route/routeStepData';

export function getSummaryPickUpDeliveryInfosData({
  start,
  destination,
}: RouteStepValues): PickupDeliveryInfosData {
  return { pickup: getSection(start), delivery: getSection(destination) };
}

function getSection({
  formattedLocation,
  slot,
  date,
  name,
  phoneNumber,
  complementaryInfos,
}: RouteSideValues): PickupDeliverySectionData {
  return {
    addressTitle: [formattedLocation?.postalCode, formattedLocation?.city].filter(Boolean).join(' '),
    addressSubTitle: formattedLocation?.address,
    slot,
    date: date?.toISOString(),
    contactInfos: { name: name ?? '', phoneNumber: phoneNumber?.value },
    additionalInfos: complementaryInfos,
  };
}
