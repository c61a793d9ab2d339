import { getErrorMessage, type RefusedRequestError } from '@/api/getErrorFromResponse';
import type { ServerAction } from '@/components/actions/useServerAction';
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
  /** As it stands when the action ends: the wizard may have changed meanwhile. */
  onDone?: (result: Result, currentStepValues: FieldValues) => void;
}

/**
 * Checks the form of the step and hands its values to the action. The whole wizard waits for its end. Then the footer
 * tells what went wrong, an earlier step whose field the server refuses, or a toast where the step has gone.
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
    onDone: (...outcome) => latestOnDone.current?.(...outcome),
    onFailed: (error) => {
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
  // The screen may be on its way out after an earlier press.
  const run = async () => navigation.isFocused() && submission.run();
  // The keyboard and the button both do it.
  useImperativeHandle(use(StepSubmitContext), () => () => void run());

  return { ...submission, run };
}
