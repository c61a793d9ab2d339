const QUERIES = ['http.query', 'http.fragment'];

/**
 * Removes from all URLs in a text what can identify people: the query and fragment (phone numbers, tokens), and the
 * place in the path of a geocoding request.
 */
export function withoutPrivateParts(text: string): string {
  return text.replace(/((?:https?:\/)?\/[^\s?#]*)[?#]\S*/g, '$1').replace(/(mapbox\.places\/)\S+/g, '$1');
}

/** Applies `withoutPrivateParts` to the details of a request, and leaves out its separate query and fragment. */
export function withoutQueries<Details extends object>(details: Details): Details {
  const entries = Object.entries(details)
    .filter(([name]) => !QUERIES.includes(name))
    .map(([name, value]) => [name, typeof value === 'string' ? withoutPrivateParts(value) : value]);
  return Object.fromEntries(entries) as Details;
}
