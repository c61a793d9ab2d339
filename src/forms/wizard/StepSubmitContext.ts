import { createContext, type RefObject, use } from 'react';

export type SubmitStep = () => void;

/** What the step's forward button does, for as long as it shows. */
export const StepSubmitContext = createContext<RefObject<SubmitStep | null>>({ current: null });

/** For the only field of a step: the keyboard's Enter does what the forward button does. */
export function useSubmitKey(): { onSubmitEditing: SubmitStep } {
  const submitStep = use(StepSubmitContext);
  return { onSubmitEditing: () => submitStep.current?.() };
}
