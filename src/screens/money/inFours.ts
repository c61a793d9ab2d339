/** A long number as people read and write it. */
export function inFours(number: string): string {
  return number.replace(/.{4}(?=.)/g, '$& ');
}
