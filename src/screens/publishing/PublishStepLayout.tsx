import { ProgressionStepper } from '@/components/stepper/ProgressionStepper';
import { PublishRideStep } from '@/core/store/publishingSlice';
import { StepFooter, type StepFooterProps } from '@/forms/wizard/StepFooter';
import { useStepNavigation } from '@/forms/wizard/useStepNavigation';
import { useWizardScreenContext } from '@/forms/wizard/WizardScreenContext';
import { WizardScrollView } from '@/forms/wizard/WizardScrollView';
import { useTranslation } from '@/i18n/useTranslation';
import type { ReactNode } from 'react';
import { getPublishRideDisplayedSteps } from './displayedSteps';
import { usePublishRideStack } from './PublishRideStackContext';
import { useIsInRideEdit } from './useIsInRideEdit';
import { useUnsentValues } from './useUnsentValues';

interface PublishStepLayoutProps extends Pick<StepFooterProps, 'finishButtonProps'> {
  children: ReactNode;
  /** Stands right above the buttons. */
  beforeButtons?: ReactNode;
}

/** What all steps have in common: where the sender is, the fields, and the way on. */
export function PublishStepLayout({ children, beforeButtons, finishButtonProps }: PublishStepLayoutProps) {
  const { step } = useStepNavigation();
  useUnsentValues();

  return (
    <WizardScrollView fullScreen={useIsInRideEdit()}>
      {step !== PublishRideStep.Kind && <PublishRideProgressionStepper />}
      {children}
      {beforeButtons}
      <StepFooter finishButtonProps={finishButtonProps} />
    </WizardScrollView>
  );
}

export function PublishRideProgressionStepper() {
  const { t } = useTranslation('rides');
  const { kind } = usePublishRideStack();
  const { setStep } = useWizardScreenContext();
  const { step } = useStepNavigation();
  return (
    <ProgressionStepper
      displayedSteps={getPublishRideDisplayedSteps({ t, kind })}
      currentStepId={step}
      setStep={setStep}
    />
  );
}
