import { getErrorMessage } from '@/api/getErrorMessage';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { useTranslation } from '@/i18n/useTranslation';
import { useMutation } from '@tanstack/react-query';
import { use, useImperativeHandle } from 'react';
import { type FieldValues, useFormContext } from 'react-hook-form';
import { doesApiDataContainsFieldsErrors } from '../serverErrors/fieldErrors';
import { useHandlePotentialRemoteFieldsErrors } from '../serverErrors/useHandlePotentialRemoteFieldsErrors';
import { StepFooterContext } from './StepFooterContext';
import { StepSubmitContext } from './StepSubmitContext';
import { useStepNavigation } from './useStepNavigation';

interface StepSubmission<Result> {
  action: (currentStepValues: FieldValues) => Promise<Result>;
  /** As it stands when the action ends: the wizard may have changed meanwhile. */
  onSuccess: (result: Result, currentStepValues: FieldValues) => void;
}

/**
 * Checks the form and hands its values to the action. What the action throws is shown on the fields that it names, and
 * in the footer.
 */
export function useStepSubmit<Result>({ action, onSuccess }: StepSubmission<Result>) {
  const { t } = useTranslation();
  const { navigation } = useStepNavigation();
  const { handleSubmit } = useFormContext();
  const { setError } = use(StepFooterContext);
  const showFieldErrors = useHandlePotentialRemoteFieldsErrors();
  const { mutateAsync, isPending } = useMutation({ mutationFn: action, onSuccess });

  const showFailure = (failure: unknown) => {
    if (doesApiDataContainsFieldsErrors(failure)) {
      showFieldErrors(failure);
      setError?.(new Error(t('wizardScreen.footer.actions.someFieldsAreInvalid')));
    } else {
      setError?.(new Error(failure instanceof Error ? getErrorMessage(failure, t) : t('anErrorOccurred')));
    }
  };

  // The keyboard and the button both do it.
  const submit = usePressOnce(async () => {
    // The screen may be on its way out after an earlier press.
    if (!navigation.isFocused()) return;
    await handleSubmit((values) => mutateAsync(values).catch(showFailure))();
  });
  useImperativeHandle(use(StepSubmitContext), () => submit);

  return { submit, isPending };
}
