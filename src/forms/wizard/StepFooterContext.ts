import type { ButtonProps } from '@/components/buttons/Button';
import { createContext } from 'react';

export interface StepFooterContextValue {
  /** Laid over the button's own settings; `children` replaces its label. */
  finishButtonProps?: ButtonProps;
  nextButtonProps?: ButtonProps;
  cancelButtonProps?: { visible?: boolean };
  error?: Error;
  setError?: (error: Error | undefined) => void;
}

/** What a footer shares with its buttons. */
export const StepFooterContext = createContext<StepFooterContextValue>({});
