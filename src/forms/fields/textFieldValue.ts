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

  const { digits, separator } = splitNumber(text);
  if (!/\d/.test(digits) && !separator) return undefined;
  // ",5" is 0,5.
  const wholePart = /\d/.test(digits) ? digits : '0';
  return isNumber ? Number(wholePart) : wholePart;
}

/** "1 200,50" has the digits "1200" before its separator, and what follows does not count. */
export function splitNumber(text: string): { digits: string; separator: string } {
  const [, digits = '', separator = ''] = /^([+-]?\d*)([.,]?)/.exec(text.replace(/\s/g, '')) ?? [];
  return { digits, separator };
}
