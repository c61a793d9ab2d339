import { toDay } from '@/core/days';
import { PickupDeliveryInfos } from '../../rides/deliveryInfos/PickupDeliveryInfos';
import type { PickupDeliveryInfosData, PickupDeliverySectionData } from '../../rides/deliveryInfos/types';
import { useBookRideStack } from '../BookRideStackContext';
import { BookRideStepContainer } from '../BookRideStepContainer';
import { hasInsurance } from '../insurance/insuranceStepData';
import {
  type BookRouteStepValues,
  getRouteStepDefaultValues,
  type RouteSideValues,
} from '../route/bookRouteStepData';
import { Amount } from './Amount';
import { CouponFields } from './CouponFields';
import { InsuranceConfirmation } from './InsuranceConfirmation';

export function SummaryStep() {
  // Shows what the server has saved, because this will be booked. Another device may have changed what was typed here.
  const { ride, offer, deliveryInfos } = useBookRideStack();
  const route = getRouteStepDefaultValues({ ride, offer, deliveryInfos });
  return (
    <BookRideStepContainer>
      <PickupDeliveryInfos data={getSummaryPickUpDeliveryInfosData(route)} />
      <CouponFields marginTop="l" />
      <Amount marginTop="l" />
      {hasInsurance(ride) && <InsuranceConfirmation marginTop="l" />}
    </BookRideStepContainer>
  );
}

function getSummaryPickUpDeliveryInfosData({
  start,
  destination,
}: BookRouteStepValues): PickupDeliveryInfosData {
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
    date: date ? toDay(date) : undefined,
    contactInfos: { name: name ?? '', phoneNumber: phoneNumber?.value },
    additionalInfos: complementaryInfos,
  };
}
