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

/** Shared by a footer and its buttons. */
export const StepFooterContext = createContext<StepFooterContextValue>({});
