import { handOnToSheets } from '@/components/sheets/screenContexts';
import { createContext, use } from 'react';
import type { WizardSettings } from './types';

interface WizardScreenContextValue extends WizardSettings {
  /** Returns to a visited step, or opens a new one. */
  setStep: (step: string) => void;
  /** Does nothing on the first step. */
  goToPreviousStep: () => void;
}

/** The settings of the wizard, and the functions that open its steps. Empty outside a wizard. */
export const WizardScreenContext = handOnToSheets(createContext({} as WizardScreenContextValue));

export function useWizardScreenContext(): WizardScreenContextValue {
  return use(WizardScreenContext);
}
