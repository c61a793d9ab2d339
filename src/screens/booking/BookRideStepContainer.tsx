import { ProgressionStepper } from '@/components/stepper/ProgressionStepper';
import type { DisplayedStep, DisplayedSteps } from '@/components/stepper/types';
import { StepFooter } from '@/forms/wizard/StepFooter';
import { useStepNavigation } from '@/forms/wizard/useStepNavigation';
import { useWizardScreenContext } from '@/forms/wizard/WizardScreenContext';
import { WizardScrollView } from '@/forms/wizard/WizardScrollView';
import type { Translate } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import PaymentIcon from '@assets/icons/credit-card.svg';
import RouteIcon from '@assets/icons/route.svg';
import InsuranceIcon from '@assets/icons/shield.svg';
import SummaryIcon from '@assets/icons/summary.svg';
import type { ReactNode } from 'react';
import { ContactInfos } from '../rides/ContactInfos';
import { useBookRideStack } from './BookRideStackContext';
import { BookRideSteps } from './bookRideSteps';
import { hasInsurance } from './insurance/insuranceStepData';

interface BookRideStepContainerProps {
  children: ReactNode;
  showFooter?: boolean;
  showOfferCreator?: boolean;
}

/** What all steps share: the stepper, the carrier and the buttons around the content. */
export function BookRideStepContainer({
  children,
  showFooter = true,
  showOfferCreator = true,
}: BookRideStepContainerProps) {
  const { ride, offer } = useBookRideStack();
  return (
    <WizardScrollView>
      <BookRideProgressionStepper />
      {showOfferCreator && (
        <ContactInfos
          user={offer.user}
          rideId={ride.id}
          conversationId={offer.conversation_id}
          isAutomatic={ride.is_automatic}
          rideState={ride.state}
          offerState={offer.state}
          marginBottom="l"
        />
      )}
      {children}
      {showFooter && <StepFooter />}
    </WizardScrollView>
  );
}

function BookRideProgressionStepper() {
  const { t } = useTranslation('rides');
  const { ride } = useBookRideStack();
  const { setStep } = useWizardScreenContext();
  const { step } = useStepNavigation();

  return (
    <ProgressionStepper
      displayedSteps={getBookRideProgressionStepperSteps(t, hasInsurance(ride))}
      currentStepId={step}
      setStep={setStep}
    />
  );
}

const ICONS = {
  [BookRideSteps.Insurance]: InsuranceIcon,
  [BookRideSteps.Route]: RouteIcon,
  [BookRideSteps.Summary]: SummaryIcon,
  [BookRideSteps.Payment]: PaymentIcon,
};

/** Returns the circles of the stepper. The payment is among them even if nothing is to be paid. */
function getBookRideProgressionStepperSteps(t: Translate<'rides'>, isInsured: boolean): DisplayedSteps {
  const steps = Object.values(BookRideSteps).filter((step) => isInsured || step !== BookRideSteps.Insurance);
  return Object.fromEntries(
    steps.map((step): [string, DisplayedStep] => [
      step,
      { formSteps: [step], label: t(`book.steps.${step}.label`), icon: ICONS[step] },
    ]),
  );
}
