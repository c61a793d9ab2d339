import { differenceInYears } from 'date-fns/differenceInYears';
import { parse } from 'date-fns/parse';
import { startOfToday } from 'date-fns/startOfToday';

const ADULT_AGE = 18;

/** Whether somebody born on the day ("yyyy-MM-dd") is of age today. */
export function isAdult(birthdate: string): boolean {
  return differenceInYears(startOfToday(), parse(birthdate, 'yyyy-MM-dd', new Date())) >= ADULT_AGE;
}
