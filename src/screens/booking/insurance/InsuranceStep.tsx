import { BookRideStepContainer } from '../BookRideStepContainer';
import { useBookRideStack } from '../BookRideStackContext';
import { InsuranceFields } from './InsuranceFields';

export function InsuranceStep() {
  const { offer } = useBookRideStack();
  return (
    <BookRideStepContainer>
      <InsuranceFields proposal={offer.price} />
    </BookRideStepContainer>
  );
}
