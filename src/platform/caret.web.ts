import type { KeepCaret } from './caret';

/** Matches the characters that the user types, letters and digits. Masks insert only blanks and punctuation. */
const TYPED_CHARACTER = /[\p{L}\p{N}]/gu;

const countCharacters = (text: string) => text.match(TYPED_CHARACTER)?.length ?? 0;

/**
 * Browsers move the caret to the end when the value of an input is set. This moves it back to where the same number of
 * letters and digits follow it as before.
 */
export const keepCaret: KeepCaret = ({ target, nativeEvent }) => {
  const input = target as unknown as HTMLInputElement;
  const { value: typedText, selectionEnd } = input;
  // Do nothing for inputs of type "email", which do not expose their selection.
  if (selectionEnd === null) return;
  const followers = countCharacters(typedText.slice(selectionEnd));
  const isDeletion = (nativeEvent as unknown as InputEvent).inputType?.startsWith('delete');

  // Wait for the next microtask: React has set the reformatted value by then.
  queueMicrotask(() => {
    const { value } = input;
    if (value === typedText) return;
    const isPlace = (place: number) => countCharacters(value.slice(place)) === followers;
    const places = Array.from({ length: value.length + 1 }, (_, place) => place).filter(isPlace);
    // Both sides of a mask's blank fit. Take the left side after a deletion, so that the next one deletes a letter.
    const place = places.at(isDeletion ? 0 : -1);
    if (place !== undefined) input.setSelectionRange(place, place);
  });
};
