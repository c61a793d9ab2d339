/** Matches the characters that the user types, letters and digits. Masks insert only blanks and punctuation. */
const TYPED_CHARACTER = /[\p{L}\p{N}]/gu;

const getCharacters = (text: string) => text.match(TYPED_CHARACTER)?.join('') ?? '';

export interface TypedText {
  typedText: string;
  /** The place of the caret in the typed text. */
  caret: number;
}

/**
 * Where the caret belongs once a mask has reformatted a text: right after the letter or digit that it followed before.
 * If the mask has changed the text before the caret, as in "+33 6" for "06", the text behind it stays behind it.
 */
export function getCaretPlace({ typedText, caret }: TypedText, text: string): number {
  const characters = getCharacters(text);
  const before = getCharacters(typedText.slice(0, caret));
  const behind = getCharacters(typedText.slice(caret));
  const isUnchanged = characters.startsWith(before);
  // A field that refuses the "5" of "42,5" still shows "42,": before the comma, the next digit would make it 420.
  if (!isUnchanged && !behind) return text.length;
  const count = isUnchanged ? before.length : characters.length - behind.length;
  const ends = [...text.matchAll(TYPED_CHARACTER)].map(({ index }) => index + 1);
  return ends[count - 1] ?? 0;
}
