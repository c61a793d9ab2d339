import { useStepNavigation } from '@/forms/wizard/useStepNavigation';
import { useWizardScreenContext } from '@/forms/wizard/WizardScreenContext';
import { useEffect, useEffectEvent } from 'react';
import { useFormContext, useFormState } from 'react-hook-form';
import { AppState } from 'react-native';

/**
 * Saves what a step holds when its user turns to something else without leaving it: another tab, another app, the place
 * search. Whoever comes back days later finds it as it was.
 */
export function useUnsentValues(): void {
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
  /** Photos arrive late, also when the next step is open already. */
  const saveLateValues = useEffectEvent(() => {
    if (!navigation.isFocused()) setCurrentStepValues(getValues());
  });

  useEffect(() => {
    const unsubscribe = [
      navigation.addListener('blur', () => save()),
      subscribe({ formState: { values: true }, callback: () => saveLateValues() }),
    ];
    const appState = AppState.addEventListener('change', (state) => state !== 'active' && save());
    return () => {
      unsubscribe.forEach((end) => end());
      appState.remove();
    };
  }, [navigation, subscribe]);
}
