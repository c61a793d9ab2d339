import { RefusedRequestError } from '@/api/getErrorFromResponse';
import { type ServerAction, useServerAction } from '@/components/actions/useServerAction';
import { useTranslation } from '@/i18n/useTranslation';
import { type FieldValues, useFormContext, type UseFormReturn } from 'react-hook-form';
import { isAnyFieldShown, showFieldErrors } from './serverErrors/fieldErrors';

interface FormActionSettings<Values extends FieldValues, Sent, Result> {
  /** The enclosing one unless given. */
  form?: UseFormReturn<Values, unknown, Sent>;
  /** Unwraps its answers (`unwrap`); the `errors` of a refusal go under the fields of those names. */
  action: (values: Sent) => Promise<Result>;
  onDone?: (result: Result, values: Sent) => unknown;
  onFailed?: (error: Error) => unknown;
}

/**
 * Checks the form and sends it, once however often the button and the keyboard ask for it. What was typed stays. The
 * result goes to an `ActionButton`, to an `ActionError` near it, and to the last field's `onSubmitEditing`.
 */
export function useFormAction<Values extends FieldValues, Sent = Values, Result = unknown>({
  form,
  action,
  ...reactions
}: FormActionSettings<Values, Sent, Result>): ServerAction {
  const { t } = useTranslation('form');
  const enclosingForm = useFormContext<Values, unknown, Sent>();
  const usedForm = form ?? enclosingForm;

  const sending = useServerAction({
    action: async (values: Sent) => {
      try {
        return await action(values);
      } catch (error) {
        if (!(error instanceof RefusedRequestError) || !error.errors) throw error;
        const isAnyRed = isAnyFieldShown(usedForm, error.errors);
        const unseen = showFieldErrors(usedForm, error.errors);
        throw new Error(unseen || (isAnyRed ? t('hasErrors') : error.message), { cause: error });
      }
    },
    ...reactions,
  });

  const run = async () => {
    if (sending.source.getState().isRunning) return false;
    let isDone = false;
    await usedForm.handleSubmit(async (values) => {
      isDone = await sending.run(values);
    })();
    return isDone;
  };
  return { ...sending, variables: undefined, run };
}
