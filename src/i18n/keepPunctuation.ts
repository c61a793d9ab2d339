/** Also before emojis, whose first half is one of the last three. */
const BLANK_BEFORE_SIGN = / (?=[?!:;»€\ud83c-\ud83e])/g;
/** The digits of French phone numbers come in pairs; some are hidden. */
const BLANK_IN_PHONE_NUMBER = /(?<=\b(?:\d{1,2}|xx)) (?=(?:\d\d|xx)\b)/g;
const HYPHEN_IN_WORD = /\b(e-(?=mail)|re-(?=connecter)|peut-(?=être)|porte-(?=monnaie)|week-(?=end))/gi;

/**
 * French puts a blank before these signs; none of them may begin a line. Phone numbers stay whole, and so do
 * words like "e-mail": as the fonts have no hyphen that forbids a break, a sign of no width does.
 */
export function keepPunctuation(text: string): string {
  return text
    .replace(BLANK_BEFORE_SIGN, '\u00a0')
    .replace(BLANK_IN_PHONE_NUMBER, '\u00a0')
    .replaceAll('« ', '«\u00a0')
    .replace(HYPHEN_IN_WORD, '$1\u2060');
}

/** A word of up to five letters after a hyphen, such as "vous" in "souhaitez-vous". */
const HYPHEN_BEFORE_SHORT_WORD = /-(?=[^\s\u2060-]{1,5}(?:[\s-]|$))/g;

/** Titles are large, so that many lines would end at a hyphen: short words stay with what stands before theirs. */
export function keepTitle(text: string): string {
  return keepPunctuation(text).replace(HYPHEN_BEFORE_SHORT_WORD, '-\u2060');
}
