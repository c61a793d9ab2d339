/** Groups the characters of an IBAN or a card number by four. */
export function inFours(number: string): string {
  return number.replace(/.{4}(?=.)/g, '$& ');
}
