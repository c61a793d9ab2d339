import type { FieldErrors } from '@/api/transport/types';
import type { FieldValues, Path, UseFormReturn } from 'react-hook-form';
import { isFieldShown } from '../fields/useShownField';

/** The server's own sentences for all of its messages, beside them. */
const SENTENCES_KEY = 'full_messages';

type Form<Values extends FieldValues, Sent> = Pick<
  UseFormReturn<Values, unknown, Sent>,
  'control' | 'setError'
>;

export function isAnyFieldShown<Values extends FieldValues, Sent>(
  { control }: Form<Values, Sent>,
  errors: FieldErrors,
): boolean {
  return Object.keys(errors).some((name) => isFieldShown(control, name));
}

/**
 * Puts the server's messages under the fields of their names. Returns what no field shows, which becomes the form's own
 * error: `errors.root.server`.
 */
export function showFieldErrors<Values extends FieldValues, Sent>(
  form: Form<Values, Sent>,
  { [SENTENCES_KEY]: sentences = [], ...errors }: FieldErrors,
): string {
  const seen: string[] = [];
  const unseen: string[] = [];
  for (const [name, messages] of Object.entries(errors)) {
    // The server sends lists, and now and then a single text.
    const texts = [messages].flat();
    if (!isAnyFieldShown(form, { [name]: texts })) {
      unseen.push(...texts);
      continue;
    }
    // The field may have been scrolled away on the way to the button.
    const error = { type: 'server', message: texts.join(', ') };
    form.setError(name as Path<Values>, error, { shouldFocus: seen.length === 0 });
    seen.push(...texts);
  }

  const message = tellUnseen({ sentences: [sentences].flat(), seen, unseen });
  if (message) form.setError('root.server', { type: 'server', message });
  return message;
}

/** A sentence ends with its message, and begins with what the message is about: it says more where no field does. */
function tellUnseen({ sentences, seen, unseen }: Record<'sentences' | 'seen' | 'unseen', string[]>): string {
  const endsWithOneOf = (messages: string[]) => (sentence: string) =>
    messages.some((message) => sentence.endsWith(message));
  const told = sentences.filter(
    (sentence) => endsWithOneOf(unseen)(sentence) || !endsWithOneOf(seen)(sentence),
  );
  const untold = unseen.filter((message) => !told.some((sentence) => sentence.endsWith(message)));
  return [...new Set([...told, ...untold])].join('\n');
}
