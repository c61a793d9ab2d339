import type { FieldErrors } from '@/api/transport/types';
import type { FieldValues, Path, UseFormReturn } from 'react-hook-form';
import { isFieldShown } from '../fields/useShownField';

/** The key under which the server repeats all messages as whole sentences. */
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
 * Shows the server's messages under the fields of the same names. Messages without a visible field are returned, and
 * set as the error `root.server` of the form.
 */
export function showFieldErrors<Values extends FieldValues, Sent>(
  form: Form<Values, Sent>,
  { [SENTENCES_KEY]: sentences = [], ...errors }: FieldErrors,
): string {
  const seen: string[] = [];
  const unseen: string[] = [];
  for (const [name, messages] of Object.entries(errors)) {
    // Accept a single text as well as a list of messages: the server sends both.
    const texts = [messages].flat();
    if (!isAnyFieldShown(form, { [name]: texts })) {
      unseen.push(...texts);
      continue;
    }
    // Focus the first field: it may have been scrolled out of sight.
    const error = { type: 'server', message: texts.join(', ') };
    form.setError(name as Path<Values>, error, { shouldFocus: seen.length === 0 });
    seen.push(...texts);
  }

  const message = describeUnseen({ sentences: [sentences].flat(), seen, unseen });
  if (message) form.setError('root.server', { type: 'server', message });
  return message;
}

/**
 * The texts for messages without a visible field. Whole sentences ("Prix est vide") are preferred to the message
 * alone ("est vide"), which does not name the field.
 */
function describeUnseen({
  sentences,
  seen,
  unseen,
}: Record<'sentences' | 'seen' | 'unseen', string[]>): string {
  const endsWithOneOf = (messages: string[]) => (sentence: string) =>
    messages.some((message) => sentence.endsWith(message));
  const chosen = sentences.filter(
    (sentence) => endsWithOneOf(unseen)(sentence) || !endsWithOneOf(seen)(sentence),
  );
  const others = unseen.filter((message) => !chosen.some((sentence) => sentence.endsWith(message)));
  return [...new Set([...chosen, ...others])].join('\n');
}
