import { RefusedRequestError } from '@/api/getErrorFromResponse';
import { type ServerAction, useServerAction } from '@/components/actions/useServerAction';
import { useTranslation } from '@/i18n/useTranslation';
import { type FieldValues, type Path, useFormContext, type UseFormReturn } from 'react-hook-form';
import { isFieldShown } from './fields/useShownField';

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
        const unseen = showFieldErrors(usedForm, error.errors);
        throw new Error(unseen || t('hasErrors'));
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

/** The server's own summary of the messages, beside them. */
const SUMMARY_KEY = 'full_messages';

/** Returns the messages that no field shows; they become the form's own: `errors.root.server`. */
function showFieldErrors<Values extends FieldValues, Sent>(
  { control, setError }: UseFormReturn<Values, unknown, Sent>,
  errors: NonNullable<RefusedRequestError['errors']>,
): string {
  const unseen: string[] = [];
  let isFirst = true;
  for (const [key, messages] of Object.entries(errors)) {
    if (key === SUMMARY_KEY) continue;
    // The server sends lists, and now and then a single text.
    const message = [messages].flat().join(', ');
    if (!isFieldShown(control, key)) {
      unseen.push(message);
      continue;
    }
    // The field may have been scrolled away on the way to the button.
    setError(key as Path<Values>, { type: 'server', message }, { shouldFocus: isFirst });
    isFirst = false;
  }

  const message = unseen.join('\n');
  if (message) setError('root.server', { type: 'server', message });
  return message;
}
