import type { ButtonProps } from '@/components/buttons/Button';
import { createContext } from 'react';

export interface StepFooterContextValue {
  /** Override the properties of the finish button; `children` replaces its label. */
  finishButtonProps?: ButtonProps;
  nextButtonProps?: ButtonProps;
  cancelButtonProps?: { visible?: boolean };
  error?: Error;
  setError?: (error: Error | undefined) => void;
}

/** The properties and the error that a step's footer shares with its buttons. */
export const StepFooterContext = createContext<StepFooterContextValue>({});
