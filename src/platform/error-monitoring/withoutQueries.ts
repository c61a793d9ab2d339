const QUERIES = ['http.query', 'http.fragment'];

/** Details of a request without what follows the path of its address: a phone number, a token. */
export function withoutQueries<Details extends object>(details: Details): Details {
  const entries = Object.entries(details)
    .filter(([name]) => !QUERIES.includes(name))
    .map(([name, value]) => [name, name.endsWith('url') ? String(value).replace(/[?#].*/s, '') : value]);
  return Object.fromEntries(entries) as Details;
}
