/** Builds a request path whose values stay within their segment, wherever they come from. */
export function path(texts: TemplateStringsArray, ...values: (string | number)[]): string {
  return texts.reduce((start, text, index) => start + encodeSegment(values[index - 1] ?? '') + text);
}

function encodeSegment(value: string | number): string {
  // Addresses resolve these even when they are percent-encoded.
  if (value === '.' || value === '..') throw new Error('Not a path segment');
  return encodeURIComponent(value);
}
