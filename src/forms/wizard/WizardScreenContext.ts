import { handOnToSheets } from '@/components/sheets/screenContexts';
import { createContext, use } from 'react';
import type { WizardSettings } from './types';

export interface WizardScreenContextValue extends WizardSettings {
  /** Returns to the step when it has been visited, and goes on to it otherwise. */
  setStep: (step: string) => void;
  /** Only where there is one. */
  goToPreviousStep: () => void;
}

/** Steps are drawn inside a wizard; what else reads the context finds it empty. */
export const WizardScreenContext = handOnToSheets(createContext({} as WizardScreenContextValue));

export function useWizardScreenContext(): WizardScreenContextValue {
  return use(WizardScreenContext);
}
