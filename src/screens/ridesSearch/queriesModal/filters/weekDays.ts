import { upperFirst } from '@/components/upperFirst';
import { getDateFnsLocale } from '@/i18n/dateLocale';
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';

/** Any Monday. */
const MONDAY = new Date(2024, 0, 1);

/** From Monday to Sunday, in French on every device: "lundi", "Lun." */
export const weekDays = Array.from({ length: 7 }, (_, index) => {
  const full = format(addDays(MONDAY, index), 'EEEE', { locale: getDateFnsLocale('fr') });
  return { full, shorten: `${upperFirst(full).slice(0, 3)}.` };
});
