import { ProgressionStepper } from '@/components/stepper/ProgressionStepper';
import { PublishRideStep } from '@/core/store/publishingSlice';
import { StepFooter, type StepFooterProps } from '@/forms/wizard/StepFooter';
import { useStepNavigation } from '@/forms/wizard/useStepNavigation';
import { useUnsentValues } from '@/forms/wizard/useUnsentValues';
import { useWizardScreenContext } from '@/forms/wizard/WizardScreenContext';
import { WizardScrollView } from '@/forms/wizard/WizardScrollView';
import { useTranslation } from '@/i18n/useTranslation';
import type { ReactNode } from 'react';
import { getPublishRideDisplayedSteps } from './displayedSteps';
import { usePublishRideStack } from './PublishRideStackContext';
import { useIsInRideEdit } from './useIsInRideEdit';

interface PublishStepLayoutProps extends Pick<StepFooterProps, 'finishButtonProps' | 'nextButtonProps'> {
  children: ReactNode;
  /** Elements to show right above the buttons. */
  beforeButtons?: ReactNode;
}

/** The layout of every step: progress indicator, fields and buttons. */
export function PublishStepLayout({ children, beforeButtons, ...buttonsProps }: PublishStepLayoutProps) {
  const { step } = useStepNavigation();
  useUnsentValues();

  return (
    <WizardScrollView fullScreen={useIsInRideEdit()}>
      {step !== PublishRideStep.Kind && <PublishRideProgressionStepper />}
      {children}
      {beforeButtons}
      <StepFooter {...buttonsProps} />
    </WizardScrollView>
  );
}

function PublishRideProgressionStepper() {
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
