import { getErrorMessage, type RefusedRequestError } from '@/api/getErrorFromResponse';
import type { ActionSettings, ServerAction } from '@/components/actions/useServerAction';
import { useToast } from '@/components/toast/useToast';
import { useTranslation } from '@/i18n/useTranslation';
import { holdScreensDuring } from '@/platform/stack/hold';
import { use, useEffect, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import type { FieldValues } from 'react-hook-form';
import { isAnyFieldShown, showFieldErrors } from '../serverErrors/fieldErrors';
import { useFormAction } from '../useFormAction';
import { StepFooterContext } from './StepFooterContext';
import { StepFormsContext } from './StepFormsContext';
import { StepSubmitContext } from './StepSubmitContext';
import { useStepNavigation } from './useStepNavigation';

interface StepSubmission<Result> {
  action: (currentStepValues: FieldValues) => Promise<Result>;
  /**
   * Called after the action, always as the latest render has defined it: the steps may have changed while the action
   * ran.
   */
  onDone?: ActionSettings<Result, FieldValues>['onDone'];
}

/**
 * Validates the form of the step and runs the action with its values. No step can be left while the action runs. An
 * error is shown in the footer, at the refused field of an earlier step, or in a toast if the step has unmounted.
 */
export function useStepSubmit<Result>({ action, onDone }: StepSubmission<Result>): ServerAction {
  const { navigation, step, setStep } = useStepNavigation();
  const forms = use(StepFormsContext);
  const { t } = useTranslation();
  const { showToast } = useToast();
  const { setError } = use(StepFooterContext);
  const latestOnDone = useRef(onDone);
  useLayoutEffect(() => {
    latestOnDone.current = onDone;
  });
  const hasGone = useRef(false);
  useEffect(() => {
    hasGone.current = false;
    return () => {
      hasGone.current = true;
    };
  }, []);

  const submission = useFormAction({
    action: (values: FieldValues) => {
      setError?.(undefined);
      return holdScreensDuring(() => action(values));
    },
    onDone: (outcome) => latestOnDone.current?.(outcome),
    onFailed: ({ error }) => {
      if (hasGone.current) {
        showToast({ type: 'error', title: getErrorMessage(error, t) });
        return;
      }
      const { errors } = (error.cause ?? {}) as Partial<RefusedRequestError>;
      const isOwn = !errors || isAnyFieldShown(forms.get(step)!, errors);
      const refused = isOwn ? undefined : [...forms].find(([, form]) => isAnyFieldShown(form, errors));
      if (!errors || !refused) {
        setError?.(error);
        return;
      }
      setStep(refused[0]);
      showFieldErrors(refused[1], errors);
    },
  });
  // Ignore a press while this step is closing: an earlier press has already opened the next step.
  const run = async () => navigation.isFocused() && submission.run();
  // Also lets the keyboard's Enter submit the step.
  useImperativeHandle(use(StepSubmitContext), () => () => void run());

  return { ...submission, run };
}
