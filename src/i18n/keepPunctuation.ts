const BLANK_BEFORE_SIGN = / (?=[?!:;»€])/g;
const HYPHEN_IN_WORD = /\b(e-(?=mail)|re-(?=connecter))/gi;

/**
 * French puts a blank before these signs; none of them may begin a line. Nor may a line end within "e-mail": as the fonts
 * have no hyphen that forbids it, a sign of no width does.
 */
export function keepPunctuation(text: string): string {
  return text
    .replace(BLANK_BEFORE_SIGN, '\u00a0')
    .replaceAll('« ', '«\u00a0')
    .replace(HYPHEN_IN_WORD, '$1\u2060');
}
