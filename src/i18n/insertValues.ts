const PLACEHOLDER = /{{(.+?)}}/g;

let formatDate: (date: Date, pattern: string) => string = () => '';

/**
 * Sets the function that formats dates in texts. `signedInTexts.ts` calls it, so that the first screens, whose texts
 * contain no dates, do not load the date library.
 */
export function formatDatesWith(format: typeof formatDate): void {
  formatDate = format;
}

function formatValue(value: unknown, pattern: string) {
  if (typeof value === 'string') return pattern === 'uppercase' ? value.toUpperCase() : value;
  return value instanceof Date ? formatDate(value, pattern) : '';
}

/**
 * Replaces placeholders such as "{{name}}" and "{{date, dd/MM/yyyy}}" in one pass, so that a placeholder inside a value
 * stays plain text.
 */
export function insertValues(text: string, values: Readonly<Record<string, unknown>> = {}) {
  return text.replace(PLACEHOLDER, (_placeholder, inside: string) => {
    const comma = inside.indexOf(',');
    if (comma === -1) return String(values[inside.trim()] ?? '');
    return formatValue(values[inside.slice(0, comma).trim()], inside.slice(comma + 1).trim());
  });
}
