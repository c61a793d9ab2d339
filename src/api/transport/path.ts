/** Builds a request path. Values are encoded, so that none can lead to another endpoint. */
export function path(texts: TemplateStringsArray, ...values: (string | number)[]): string {
  return texts.reduce((start, text, index) => start + encodeSegment(values[index - 1] ?? '') + text);
}

function encodeSegment(value: string | number): string {
  // Refuse "." and "..", which `fetch` resolves as steps in the path, even if they are percent-encoded.
  if (value === '.' || value === '..') throw new Error('Not a path segment');
  return encodeURIComponent(value);
}
