/** Matches the characters that the user types, letters and digits. Masks insert only blanks and punctuation. */
const TYPED_CHARACTER = /[\p{L}\p{N}]/gu;

const getCharacters = (text: string) => text.match(TYPED_CHARACTER)?.join('') ?? '';

export interface TypedText {
  typedText: string;
  /** The place of the caret in the typed text. */
  caret: number;
  /** The text before the change. */
  previousText: string;
}

/**
 * Where the caret belongs once a mask has reformatted a text: behind the same letters and digits as before. If the mask
 * has changed these characters, as in "+33 6" for "06", the caret stays in front of the same characters as before.
 */
export function getCaretPlace({ typedText, caret, previousText }: TypedText, text: string): number {
  const characters = getCharacters(text);
  const before = getCharacters(typedText.slice(0, caret));
  const count = characters.startsWith(before)
    ? before.length
    : characters.length - getCharacters(typedText.slice(caret)).length;
  const starts = [...text.matchAll(TYPED_CHARACTER)].map(({ index }) => index);
  // The caret can stand on either side of a space that the mask inserts. After a deletion, choose the left side, so
  // that the next deletion removes a letter.
  const isDeletion = typedText.length < previousText.length;
  return isDeletion ? (starts[count - 1] ?? -1) + 1 : (starts[Math.max(0, count)] ?? text.length);
}
