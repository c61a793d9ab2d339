import { ProgressionStepper } from '@/components/stepper/ProgressionStepper';
import { PublishRideStep } from '@/core/store/publishingSlice';
import { isDeepEqual } from '@/forms/isDeepEqual';
import { StepFooter, type StepFooterProps } from '@/forms/wizard/StepFooter';
import { useStepFormDefaultValues } from '@/forms/wizard/StepForm';
import { useStepNavigation } from '@/forms/wizard/useStepNavigation';
import { useWizardScreenContext } from '@/forms/wizard/WizardScreenContext';
import { WizardScrollView } from '@/forms/wizard/WizardScrollView';
import { useTranslation } from '@/i18n/useTranslation';
import { waitingTime } from '@/platform/waiting-time';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { useFormContext } from 'react-hook-form';
import { AppState } from 'react-native';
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

/** How long the user must pause before the step is saved, in milliseconds. */
const QUIET_TIME_BEFORE_SAVE = 1000;

/**
 * Saves the values of a step when the user pauses, or opens another tab, app or screen. The draft then keeps the values
 * even if the app crashes or the session ends.
 */
function useUnsentValues(): void {
  const { setCurrentStepValues, stepsValues } = useWizardScreenContext();
  const { navigation, route } = useStepNavigation();
  const { getValues, subscribe } = useFormContext();
  const defaultValues = useStepFormDefaultValues();

  const save = useEffectEvent(() => {
    // Save only the top step: those below were saved when the user left them.
    const isOnTop = navigation.getState().routes.at(-1)?.key === route.key;
    // When a draft is dropped, its form is reset to the default values: do not store these as another draft.
    const hasBegun = Object.keys(stepsValues).length > 0 || !isDeepEqual(getValues(), defaultValues);
    if (isOnTop && hasBegun) setCurrentStepValues(getValues());
  });

  useEffect(() => {
    let pause: ReturnType<typeof setTimeout> | undefined;
    const saveSoon = () => {
      clearTimeout(pause);
      // Another screen that fills in this step, such as the place search, is still in front: save its choice at once.
      if (!navigation.isFocused()) save();
      else pause = setTimeout(() => save(), waitingTime(QUIET_TIME_BEFORE_SAVE));
    };
    const unsubscribe = [
      navigation.addListener('blur', () => save()),
      subscribe({ formState: { values: true }, callback: saveSoon }),
    ];
    const appState = AppState.addEventListener('change', (state) => state !== 'active' && save());
    return () => {
      clearTimeout(pause);
      unsubscribe.forEach((end) => end());
      appState.remove();
    };
  }, [navigation, subscribe]);
}
