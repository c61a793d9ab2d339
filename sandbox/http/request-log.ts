import { type Fields, isFile } from './fields';
import { fitsPath } from './paths';

interface LogEntry {
  n: number;
  at: string;
  method: string;
  path: string;
  query: Fields;
  body: unknown;
  status: number;
}

const MAX_ENTRIES = 500;
const MAX_BODY_LENGTH = 10_000;
const SECRET_NAMES =
  /password|token|^t$|^card(number|expirationdate|verificationnumber)$|registration_?data|^accesskey$/i;

/** The latest requests, for tests that check what the app has sent. Secrets are replaced by "•••". */
export class RequestLog {
  #entries: LogEntry[] = [];
  #count = 0;

  add(entry: Omit<LogEntry, 'n' | 'query' | 'body'> & { query: URLSearchParams; body: Fields }): void {
    this.#count += 1;
    const body = withoutSecrets(entry.body);
    const text = JSON.stringify(body);
    this.#entries.push({
      ...entry,
      n: this.#count,
      query: toFields(entry.query),
      body: text.length > MAX_BODY_LENGTH ? text.slice(0, MAX_BODY_LENGTH) : body,
    });
    if (this.#entries.length > MAX_ENTRIES) this.#entries.shift();
  }

  list({ path, after = 0 }: { path?: string; after?: number }): LogEntry[] {
    return this.#entries.filter((entry) => entry.n > after && (!path || fitsPath(path, entry.path)));
  }

  clear(): void {
    this.#entries = [];
  }
}

function toFields(query: URLSearchParams): Fields {
  const fields: Fields = {};
  for (const name of new Set(query.keys())) {
    fields[name] = name.endsWith('[]') ? query.getAll(name) : query.get(name);
  }
  return withoutSecrets(fields) as Fields;
}

function withoutSecrets(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(withoutSecrets);
  if (isFile(value)) return { name: value.name, size: value.data.length };
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, member]) => [
      name,
      SECRET_NAMES.test(name) && typeof member !== 'object' ? '•••' : withoutSecrets(member),
    ]),
  );
}
