import type { MaskArray } from 'react-native-mask-input';

/* A mask is a list: a pattern stands for one typed character, and the input adds each text by itself. */

const DIGIT = /\d/;
const IBAN_CHARACTER = /^[a-zA-Z0-9_.-]*$/;

const repeat = (slot: RegExp, count: number): MaskArray => Array.from({ length: count }, () => slot);

/** Groups of the given sizes, separated by blanks. */
const getGroups = (slot: RegExp, sizes: number[]): MaskArray =>
  sizes.flatMap((size, index) => [...(index > 0 ? [' '] : []), ...repeat(slot, size)]);

export const CARD_NUMBER_MASK = getGroups(DIGIT, [4, 4, 4, 4]);
export const CARD_VERIFICATION_NUMBER_MASK = repeat(DIGIT, 3);
export const YEAR_MONTH_MASK: MaskArray = [...repeat(DIGIT, 2), '/', ...repeat(DIGIT, 2)];
/** Matches "12/2030", as phones fill in the expiry date of a card. */
const MONTH_AND_FULL_YEAR = /^(\d\d)\D*20(\d\d)$/;
/** The mask of an IBAN, with 34 characters: the longest of any country. */
export const IBAN_MASK = getGroups(IBAN_CHARACTER, [4, 4, 4, 4, 4, 4, 4, 4, 2]);

/** Month and year of a card. A full year is cut to its last digits: the mask then consists of the text to show. */
function getYearMonthMask(text = ''): MaskArray {
  const [, month, year] = MONTH_AND_FULL_YEAR.exec(text) ?? [];
  return month && year ? [...month, '/', ...year] : YEAR_MONTH_MASK;
}

/** Day, month and year. A slash typed after one digit ends the day or the month, as in "1/5/1990". */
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
  yearMonth: getYearMonthMask,
};
