import type { ServerAction } from '@/components/actions/useServerAction';
import { use, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import type { FieldValues } from 'react-hook-form';
import { useFormAction } from '../useFormAction';
import { StepFooterContext } from './StepFooterContext';
import { StepSubmitContext } from './StepSubmitContext';
import { useStepNavigation } from './useStepNavigation';

interface StepSubmission<Result> {
  action: (currentStepValues: FieldValues) => Promise<Result>;
  /** As it stands when the action ends: the wizard may have changed meanwhile. */
  onDone?: (result: Result, currentStepValues: FieldValues) => void;
}

/** Checks the form of the step and hands its values to the action. The footer tells what goes wrong. */
export function useStepSubmit<Result>({ action, onDone }: StepSubmission<Result>): ServerAction {
  const { navigation } = useStepNavigation();
  const { setError } = use(StepFooterContext);
  const latestOnDone = useRef(onDone);
  useLayoutEffect(() => {
    latestOnDone.current = onDone;
  });

  const submission = useFormAction({
    action: (values: FieldValues) => {
      setError?.(undefined);
      return action(values);
    },
    onDone: (...outcome) => latestOnDone.current?.(...outcome),
    onFailed: (error) => setError?.(error),
  });
  // The screen may be on its way out after an earlier press.
  const run = async () => navigation.isFocused() && submission.run();
  // The keyboard and the button both do it.
  useImperativeHandle(use(StepSubmitContext), () => () => void run());

  return { ...submission, run };
}
