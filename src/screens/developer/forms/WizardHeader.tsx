import { Button } from '@/components/buttons/Button';
import { ScreenHeader } from '@/components/page/ScreenHeader';
import type { WizardBeforeContentProps } from '@/forms/wizard/WizardScreen';
import { useWizardScreenContext } from '@/forms/wizard/WizardScreenContext';

export function WizardHeader({ previousSteps, goToPreviousStep }: WizardBeforeContentProps) {
  const { setStep } = useWizardScreenContext();
  const [firstStep] = previousSteps;
  return (
    <ScreenHeader
      label={`Étape ${previousSteps.length + 1} sur 3`}
      showGoBackTouchable
      onGoBackTouchablePress={firstStep === undefined ? undefined : goToPreviousStep}
    >
      {firstStep !== undefined && (
        <Button size="small" onPress={() => setStep(firstStep)}>
          Début
        </Button>
      )}
    </ScreenHeader>
  );
}
