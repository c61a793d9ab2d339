import { waitingTime } from '@/platform/waiting-time';
import { useEffect, useEffectEvent } from 'react';
import { useFormContext } from 'react-hook-form';
import { AppState } from 'react-native';
import { isDeepEqual } from '../isDeepEqual';
import { useStepFormDefaultValues } from './StepForm';
import { useStepNavigation } from './useStepNavigation';
import { useWizardScreenContext } from './WizardScreenContext';

/** How long the user must pause before the step is saved, in milliseconds. */
const QUIET_TIME_BEFORE_SAVE = 1000;

/**
 * Saves the values of a step when the user pauses, or opens another tab, app or screen. A wizard that stores its
 * values then keeps them even if the system ends the app.
 */
export function useUnsentValues(): void {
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
