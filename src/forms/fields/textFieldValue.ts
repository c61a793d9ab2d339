/** What a text field keeps in the form: words, a whole number, or the digits of one as a text. */
export type TextFieldValue = string | number | null | undefined;

export interface TextFieldValueKind {
  isNumber?: boolean;
  isNumberButValueIsString?: boolean;
}

/** The number 0 shows as an empty field, the text "0" as it is. */
export function getShownText(value: TextFieldValue): string {
  return value ? String(value) : '';
}

/** The value to keep for a typed text, or undefined when the text is refused. */
export function getValueFromText(
  text: string,
  { isNumber, isNumberButValueIsString }: TextFieldValueKind,
): string | number | null | undefined {
  if (text === '') return isNumber ? null : '';
  if (!isNumber && !isNumberButValueIsString) return text;

  const { digits } = splitNumber(text);
  if (!digits) return undefined;
  return isNumber ? Number(digits) : digits;
}

/**
 * "60-70 €" has the digits "60", which end at "-": a number ends at the first character that is no digit. Blanks do not
 * end it, and ",5" reads as "0,5".
 */
export function splitNumber(text: string): { digits: string; end: string } {
  const written = text.replace(/\s/g, '').replace(/^[.,]/, '0$&');
  const [, digits = '', end = ''] = /^([+-]?\d+)(\D?)/u.exec(written) ?? [];
  return { digits, end };
}
