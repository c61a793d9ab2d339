import { ProgressionStepper } from '@/components/stepper/ProgressionStepper';
import { useStepNavigation } from '@/forms/wizard/useStepNavigation';
import { useWizardScreenContext } from '@/forms/wizard/WizardScreenContext';
import { useTranslation } from '@/i18n/useTranslation';
import { getRegisterProgressionStepperSteps } from './getRegisterProgressionStepperSteps';

export function RegisterProgressionStepper() {
  const { t } = useTranslation('authentication');
  const { setStep } = useWizardScreenContext();
  const { step } = useStepNavigation();

  return (
    <ProgressionStepper
      displayedSteps={getRegisterProgressionStepperSteps(t)}
      currentStepId={step}
      setStep={setStep}
    />
  );
}
