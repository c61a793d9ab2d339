const BLANK_BEFORE_SIGN = / (?=[?!:;»€])/g;

/** French puts a blank before these signs; none of them may begin a line. */
export function keepPunctuation(text: string): string {
  return text.replace(BLANK_BEFORE_SIGN, '\u00a0').replaceAll('« ', '«\u00a0');
}
