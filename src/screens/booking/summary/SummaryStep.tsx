import { PickupDeliveryInfos } from '../../rides/deliveryInfos/PickupDeliveryInfos';
import { BookRideStepContainer } from '../BookRideStepContainer';
import { useBookRideStack } from '../BookRideStackContext';
import { hasInsurance } from '../hasInsurance';
import { Amount } from './Amount';
import { CouponFields } from './CouponFields';
import { getSummaryPickUpDeliveryInfosData } from './getSummaryPickUpDeliveryInfosData';
import { InsuranceConfirmation } from './InsuranceConfirmation';

export function SummaryStep() {
  const { stepsValues, ride } = useBookRideStack();
  return (
    <BookRideStepContainer>
      {stepsValues.route && (
        <PickupDeliveryInfos data={getSummaryPickUpDeliveryInfosData(stepsValues.route)} />
      )}
      <CouponFields marginTop="l" />
      <Amount marginTop="l" />
      {hasInsurance(ride) && <InsuranceConfirmation marginTop="l" />}
    </BookRideStepContainer>
  );
}
