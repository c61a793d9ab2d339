import { createContext, type RefObject, use } from 'react';

export type SubmitStep = () => void;

/** Submits the step like its next or finish button. Null while that button is not mounted. */
export const StepSubmitContext = createContext<RefObject<SubmitStep | null>>({ current: null });

/** Lets the keyboard's Enter submit the step. For the last field of a step. */
export function useSubmitKey(): { onSubmitEditing: SubmitStep } {
  const submitStep = use(StepSubmitContext);
  return { onSubmitEditing: () => submitStep.current?.() };
}
