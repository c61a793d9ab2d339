/**
 * A space before punctuation or an emoji. The range at the end is the first half of emojis, which are surrogate pairs.
 */
const BLANK_BEFORE_SIGN = / (?=[?!:;»€\ud83c-\ud83e])/g;
/** A space between two pairs of digits in a French phone number. "xx" stands for hidden digits. */
const BLANK_IN_PHONE_NUMBER = /(?<=\b(?:\d{1,2}|xx)) (?=(?:\d\d|xx)\b)/g;
const BLANK_BEFORE_UNIT = /(?<=\d) (?=m[²³]|(?:cm|km|kg)\b)/g;
const HYPHEN_IN_WORD = /\b(e-(?=mail)|re-(?=connecter)|peut-(?=être)|porte-(?=monnaie)|week-(?=end))/gi;

/**
 * Prevents line breaks between a word and the punctuation after it, which French separates by a space, between a number
 * and its unit, and inside phone numbers and words like "e-mail". The fonts have no non-breaking hyphen, so an invisible
 * word joiner (U+2060) follows the hyphen.
 */
export function keepPunctuation(text: string): string {
  return text
    .replace(BLANK_BEFORE_SIGN, '\u00a0')
    .replace(BLANK_IN_PHONE_NUMBER, '\u00a0')
    .replace(BLANK_BEFORE_UNIT, '\u00a0')
    .replaceAll('« ', '«\u00a0')
    .replace(HYPHEN_IN_WORD, '$1\u2060');
}

/** Matches a hyphen before a word of up to five letters, such as "vous" in "souhaitez-vous". */
const HYPHEN_BEFORE_SHORT_WORD = /-(?=[^\s\u2060-]{1,5}(?:[\s-]|$))/g;

/**
 * Also prevents line breaks between a hyphen and a short word. Titles are large, so that many lines would end there.
 */
export function keepTitle(text: string): string {
  return keepPunctuation(text).replace(HYPHEN_BEFORE_SHORT_WORD, '-\u2060');
}
