import { ProgressionStepper } from '@/components/stepper/ProgressionStepper';
import { PublishRideStep } from '@/core/store/publishingSlice';
import { StepFooter, type StepFooterProps } from '@/forms/wizard/StepFooter';
import { useStepNavigation } from '@/forms/wizard/useStepNavigation';
import { useWizardScreenContext } from '@/forms/wizard/WizardScreenContext';
import { WizardScrollView } from '@/forms/wizard/WizardScrollView';
import { useTranslation } from '@/i18n/useTranslation';
import { waitingTime } from '@/platform/waiting-time';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { useFormContext, useFormState } from 'react-hook-form';
import { AppState } from 'react-native';
import { getPublishRideDisplayedSteps } from './displayedSteps';
import { usePublishRideStack } from './PublishRideStackContext';
import { useIsInRideEdit } from './useIsInRideEdit';

interface PublishStepLayoutProps extends Pick<StepFooterProps, 'finishButtonProps' | 'nextButtonProps'> {
  children: ReactNode;
  /** Stands right above the buttons. */
  beforeButtons?: ReactNode;
}

/** What all steps have in common: where the sender is, the fields, and the way on. */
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

/** In milliseconds. */
const QUIET_TIME_BEFORE_SAVE = 1000;

/**
 * Saves what a step holds when its user pauses, or turns to something else without leaving it: another tab, another app,
 * the place search. Whoever comes back days later finds it as it was, also after a crash or the end of the session.
 */
function useUnsentValues(): void {
  const { setCurrentStepValues, stepsValues } = useWizardScreenContext();
  const { navigation, route } = useStepNavigation();
  const { getValues, subscribe } = useFormContext();
  const { isDirty } = useFormState();

  const save = useEffectEvent(() => {
    // The steps beneath have been left, and saved, in their own way.
    const isOnTop = navigation.getState().routes.at(-1)?.key === route.key;
    const hasBegun = isDirty || Object.keys(stepsValues).length > 0;
    if (isOnTop && hasBegun) setCurrentStepValues(getValues());
  });
  /** What another screen chooses, such as a place, arrives while that is still in front. */
  const saveLateValues = useEffectEvent(() => {
    if (!navigation.isFocused()) save();
  });

  useEffect(() => {
    let pause: ReturnType<typeof setTimeout> | undefined;
    const saveSoon = () => {
      saveLateValues();
      clearTimeout(pause);
      pause = setTimeout(() => save(), waitingTime(QUIET_TIME_BEFORE_SAVE));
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
