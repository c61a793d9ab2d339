import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';

/* A calendar day travels as "yyyy-MM-dd" and stands for its midnight here, wherever here is. */

export function toCalendarDay(date: Date): string {
  return format(date, 'yyyy-MM-dd');
}

export function toDate(calendarDay: string): Date {
  return parseISO(calendarDay);
}
