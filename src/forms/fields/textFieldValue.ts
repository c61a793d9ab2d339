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

  const digits = /^\s*([+-]?\d+)/.exec(text)?.[1];
  if (digits === undefined) return undefined;
  return isNumber ? Number(digits) : digits;
}
