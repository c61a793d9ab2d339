const QUERIES = ['http.query', 'http.fragment'];

/**
 * A text without what the addresses in it tell of people: all that follows their path (a phone number, a token), and the
 * place that a geocoding request names in its path.
 */
export function withoutPrivateParts(text: string): string {
  return text.replace(/((?:https?:\/)?\/[^\s?#]*)[?#]\S*/g, '$1').replace(/(mapbox\.places\/)\S+/g, '$1');
}

/** Details of a request whose addresses tell nothing of people. */
export function withoutQueries<Details extends object>(details: Details): Details {
  const entries = Object.entries(details)
    .filter(([name]) => !QUERIES.includes(name))
    .map(([name, value]) => [name, typeof value === 'string' ? withoutPrivateParts(value) : value]);
  return Object.fromEntries(entries) as Details;
}
