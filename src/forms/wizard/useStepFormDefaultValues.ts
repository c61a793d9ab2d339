import type { FieldValues } from 'react-hook-form';
import { completeByDefaults } from './completeByDefaults';
import { useStepData } from './useStepData';
import { useStepNavigation } from './useStepNavigation';
import { useWizardScreenContext } from './WizardScreenContext';

/** What the current step starts from: its saved values, completed by its defaults. */
export function useStepFormDefaultValues(): FieldValues {
  const { stepsValues } = useWizardScreenContext();
  const { route, step } = useStepNavigation();
  const { getDefaultValues } = useStepData();
  const defaults = getDefaultValues({ stepsValues, screenParams: route.params });
  return completeByDefaults(stepsValues[step], defaults);
}
