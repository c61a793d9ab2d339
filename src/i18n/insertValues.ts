import { format } from 'date-fns/format';
import { isDate } from 'date-fns/isDate';
import { isValid } from 'date-fns/isValid';
import { getDateFnsLocale } from './dateLocale';

const PLACEHOLDER = /{{(.+?)}}/g;

function formatValue(value: unknown, pattern: string) {
  if (typeof value === 'string') return pattern === 'uppercase' ? value.toUpperCase() : value;
  return isDate(value) && isValid(value) ? format(value, pattern, { locale: getDateFnsLocale() }) : '';
}

/** Fills "{{name}}" and "{{date, dd/MM/yyyy}}" in one pass, so that what a value contains is never read again. */
export function insertValues(text: string, values: Readonly<Record<string, unknown>> = {}) {
  return text.replace(PLACEHOLDER, (_placeholder, inside: string) => {
    const comma = inside.indexOf(',');
    if (comma === -1) return String(values[inside.trim()] ?? '');
    return formatValue(values[inside.slice(0, comma).trim()], inside.slice(comma + 1).trim());
  });
}
