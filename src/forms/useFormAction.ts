import { RefusedRequestError, ShownError } from '@/api/getErrorFromResponse';
import {
  type ActionSettings,
  type ServerAction,
  useServerAction,
} from '@/components/actions/useServerAction';
import { useTranslation } from '@/i18n/useTranslation';
import { type FieldValues, useFormContext, type UseFormReturn } from 'react-hook-form';
import { isAnyFieldShown, showFieldErrors } from './serverErrors/fieldErrors';

interface FormActionSettings<Values extends FieldValues, Sent, Result> extends ActionSettings<Result, Sent> {
  /** The form to send, by default that of the surrounding `FormProvider`. */
  form?: UseFormReturn<Values, unknown, Sent>;
  /**
   * Sends the values. It has to `unwrap` the server's answers: the `errors` of a refusal are shown under the fields of
   * the same names.
   */
  action: (values: Sent) => Promise<Result>;
}

/**
 * Validates the form and runs the action with its values. Further presses are ignored while the action runs. Pass the
 * result to an `ActionButton`, to an `ActionError` near it, and its `run` to the `onSubmitEditing` of the last field.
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
        throw new ShownError(unseen || (isAnyRed ? t('hasErrors') : error.message), error);
      }
    },
    ...reactions,
  });

  const run = async () => {
    let isDone = false;
    await usedForm.handleSubmit(async (values) => {
      isDone = await sending.run(values);
    })();
    return isDone;
  };
  return { ...sending, variables: undefined, run };
}
