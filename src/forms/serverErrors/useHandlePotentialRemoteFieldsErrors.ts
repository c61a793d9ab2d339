import {
  type Control,
  type FieldValues,
  get,
  type Path,
  useFormContext,
  type UseFormSetError,
} from 'react-hook-form';
import { doesApiDataContainsFieldsErrors, joinMessages } from './fieldErrors';

/** The server's own summary of the messages, beside them. */
const SUMMARY_KEY = 'full_messages';

interface FormWithErrors<Values extends FieldValues> {
  setError: UseFormSetError<Values>;
  control?: Control<Values>;
}

/**
 * Gives a function that shows the field errors of a body on the fields of the form, or says that the body has none. A
 * message that no field shows becomes the form's own: `errors.root.server`.
 */
export function useHandlePotentialRemoteFieldsErrors<Values extends FieldValues>(
  form?: FormWithErrors<Values>,
) {
  const enclosingForm = useFormContext<Values>();
  const { setError, control } = form ?? enclosingForm;

  return (body: unknown): boolean => {
    if (!doesApiDataContainsFieldsErrors(body)) return false;

    const unseen: string[] = [];
    let isFirst = true;
    for (const [key, messages] of Object.entries(body.errors)) {
      if (key === SUMMARY_KEY) continue;
      // The server names what it likes: whether that is a field is asked below.
      const path = key as Path<Values>;
      const message = joinMessages(messages);
      if (!isShown(control, path)) {
        unseen.push(message);
        continue;
      }
      // The field may have been scrolled away on the way to the button.
      setError(path, { type: 'server', message }, { shouldFocus: isFirst });
      isFirst = false;
    }
    if (unseen.length > 0) setError('root.server', { type: 'server', message: unseen.join('\n') });
    return true;
  };
}

function isShown<Values extends FieldValues>(
  control: Control<Values> | undefined,
  path: Path<Values>,
): boolean {
  if (!control) return true;
  const { _f: field } = get(control._fields, path, {}) as { _f?: { mount?: boolean } };
  return Boolean(field?.mount);
}
