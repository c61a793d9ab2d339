import type { ButtonProps } from '@/components/buttons/Button';
import { createContext } from 'react';

/** What a footer says about itself. An error with fields of its own may come without words. */
export interface FooterError {
  message?: string;
}

export interface StepFooterContextValue {
  /** Laid over the button's own settings; `children` replaces its label. */
  finishButtonProps?: ButtonProps;
  nextButtonProps?: ButtonProps;
  cancelButtonProps?: { visible?: boolean };
  error?: FooterError;
  setError?: (error: FooterError | undefined) => void;
}

/** What a footer shares with its buttons. */
export const StepFooterContext = createContext<StepFooterContextValue>({});
