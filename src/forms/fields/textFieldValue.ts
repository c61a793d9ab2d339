/** The value of a text field in the form: a text, a whole number, or a text that consists of digits. */
export type TextFieldValue = string | number | null | undefined;

export interface TextFieldValueKind {
  isNumber?: boolean;
  isNumberButValueIsString?: boolean;
}

/** Returns the text to show. A field with the number 0 is empty, but the text "0" is shown. */
export function getShownText(value: TextFieldValue): string {
  return value ? String(value) : '';
}

/** Returns the form's value for a typed text, or undefined to refuse the text. */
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
 * Returns the digits of the number and the character that ends it: "60" and "-" for "60-70 €". Spaces do not end a
 * number, and ",5" is read as "0,5".
 */
export function splitNumber(text: string): { digits: string; end: string } {
  const written = text.replace(/\s/g, '').replace(/^[.,]/, '0$&');
  const [, digits = '', end = ''] = /^([+-]?\d+)(\D?)/u.exec(written) ?? [];
  return { digits, end };
}
