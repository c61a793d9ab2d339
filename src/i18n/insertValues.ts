const PLACEHOLDER = /{{(.+?)}}/g;

let formatDate: (date: Date, pattern: string) => string = () => '';

/** The date library comes with the texts that name dates; those of the first screen do not. */
export function formatDatesWith(format: typeof formatDate): void {
  formatDate = format;
}

function formatValue(value: unknown, pattern: string) {
  if (typeof value === 'string') return pattern === 'uppercase' ? value.toUpperCase() : value;
  return value instanceof Date ? formatDate(value, pattern) : '';
}

/** Fills "{{name}}" and "{{date, dd/MM/yyyy}}" in one pass, so that what a value contains is never read again. */
export function insertValues(text: string, values: Readonly<Record<string, unknown>> = {}) {
  return text.replace(PLACEHOLDER, (_placeholder, inside: string) => {
    const comma = inside.indexOf(',');
    if (comma === -1) return String(values[inside.trim()] ?? '');
    return formatValue(values[inside.slice(0, comma).trim()], inside.slice(comma + 1).trim());
  });
}
