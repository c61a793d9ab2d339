import { useState } from 'react';
import type { WizardStepData } from './types';
import { useStepNavigation } from './useStepNavigation';
import { useWizardScreenContext } from './WizardScreenContext';

/** The current step's row of the table, or the last one known when the table loses the step while it is open. */
export function useStepData(): WizardStepData {
  const { data } = useWizardScreenContext();
  const { step } = useStepNavigation();
  const row = data[step];
  const [known, setKnown] = useState(row);
  if (row && row !== known) setKnown(row);

  const stepData = row ?? known;
  if (!stepData) throw new Error(`The wizard has no step "${step}".`);
  return stepData;
}
