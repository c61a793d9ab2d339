import type { KeepCaret } from './caret';

/** Everything but what a mask puts between the characters. */
const TYPED_CHARACTER = /[\p{L}\p{N}]/gu;

const countCharacters = (text: string) => text.match(TYPED_CHARACTER)?.length ?? 0;

/** Browsers send the caret to the end when a text is written anew. It belongs before the characters that followed it. */
export const keepCaret: KeepCaret = ({ target, nativeEvent }) => {
  const input = target as unknown as HTMLInputElement;
  const { value: typedText, selectionEnd } = input;
  // Addresses for e-mail have no caret that could be asked for.
  if (selectionEnd === null) return;
  const followers = countCharacters(typedText.slice(selectionEnd));
  const isDeletion = (nativeEvent as unknown as InputEvent).inputType?.startsWith('delete');

  // React has written the text by then.
  queueMicrotask(() => {
    const { value } = input;
    if (value === typedText) return;
    const isPlace = (place: number) => countCharacters(value.slice(place)) === followers;
    const places = Array.from({ length: value.length + 1 }, (_, place) => place).filter(isPlace);
    // Whoever deletes goes on with the character before a blank, whoever types with the one after it.
    const place = places.at(isDeletion ? 0 : -1);
    if (place !== undefined) input.setSelectionRange(place, place);
  });
};
