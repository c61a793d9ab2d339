import { ScreenHeader } from '@/components/page/ScreenHeader';
import { ScreenHeaderTitle } from '@/components/page/ScreenHeaderTitle';
import type { WizardBeforeContentProps } from '@/forms/wizard/WizardScreen';
import { useNavigation } from '@react-navigation/native';
import { useBookRideStack } from './BookRideStackContext';

export function BookRideBeforeContent({ previousSteps, goToPreviousStep }: WizardBeforeContentProps) {
  const { ride, isPaying } = useBookRideStack();
  const navigation = useNavigation();

  const goBack = () => {
    if (isPaying) return;
    // A payment that is being decided has fixed the steps behind it.
    if (previousSteps.length === 0 || ride.state === 'waiting_for_payment') navigation.getParent()?.goBack();
    else goToPreviousStep();
  };

  return (
    <ScreenHeader
      label={
        <ScreenHeaderTitle variant="heading2" animated>
          {ride.title}
        </ScreenHeaderTitle>
      }
      showGoBackTouchable
      onGoBackTouchablePress={goBack}
    />
  );
}
