import type { MaskArray } from 'react-native-mask-input';

/* In a mask, a pattern takes one typed character; a text is put in by the input itself. */

const DIGIT = /\d/;
const IBAN_CHARACTER = /^[a-zA-Z0-9_.-]*$/;

const repeat = (slot: RegExp, count: number): MaskArray => Array.from({ length: count }, () => slot);

/** Groups of the given sizes with a blank between them. */
const getGroups = (slot: RegExp, sizes: number[]): MaskArray =>
  sizes.flatMap((size, index) => [...(index > 0 ? [' '] : []), ...repeat(slot, size)]);

export const CARD_NUMBER_MASK = getGroups(DIGIT, [4, 4, 4, 4]);
export const CARD_VERIFICATION_NUMBER_MASK = repeat(DIGIT, 3);
export const YEAR_MONTH_MASK: MaskArray = [...repeat(DIGIT, 2), '/', ...repeat(DIGIT, 2)];
/** Up to 34 characters, the most that an IBAN of any country may have. */
export const IBAN_MASK = getGroups(IBAN_CHARACTER, [4, 4, 4, 4, 4, 4, 4, 4, 2]);

/** Day, month and year. A slash that is typed after one digit ends the day or month. */
function getDateMask(text = ''): MaskArray {
  const [day, month] = text.split('/').slice(0, -1);
  const getSlots = (group?: string) => repeat(DIGIT, group?.length === 1 ? 1 : 2);
  return [...getSlots(day), '/', ...getSlots(month), '/', ...repeat(DIGIT, 4)];
}

export const MASKS = {
  cardNumber: CARD_NUMBER_MASK,
  cardVerificationNumber: CARD_VERIFICATION_NUMBER_MASK,
  date: getDateMask,
  iban: IBAN_MASK,
  yearMonth: YEAR_MONTH_MASK,
};
