import { insertValues } from './insertValues';
import type { Namespace } from './namespaces';
import { readTable } from './texts';
import type { KeyPrefix, TranslateWithin } from './types';

interface Place {
  namespace: Namespace;
  keyPrefix: string;
}

interface Options extends Record<string, unknown> {
  ns?: Namespace;
  count?: number;
}

let reportMissingText: ((path: string) => void) | undefined;

/** Lets development builds log missing keys. */
export function onMissingText(listener: (path: string) => void) {
  reportMissingText = listener;
}

function read(namespace: Namespace, path: string): unknown {
  return readTable(namespace, path) ?? readTable('commons', path);
}

const getPath = ({ keyPrefix }: Place, key: string) => (keyPrefix ? `${keyPrefix}.${key}` : key);

/** The text at a key, with its placeholders and tags. In French, 0 and 1 are singular. */
function find(place: Place, key: string, count = 0): unknown {
  const path = getPath(place, key);
  const plural = count > 1 ? read(place.namespace, `${path}_other`) : undefined;
  return plural ?? read(place.namespace, path);
}

/** Like `find`, but a missing key gives its path. */
export function findOrPath(place: Place, key: string, count?: number): unknown {
  const found = find(place, key, count);
  if (found !== undefined) return found;
  const path = getPath(place, key);
  reportMissingText?.(`${place.namespace}: ${path}`);
  return path;
}

function createTranslate(place: Place) {
  // The prefix belongs to the function's own namespace: leave it out for a key of another namespace.
  const getPlace = ({ ns }: Options) => (ns ? { namespace: ns, keyPrefix: '' } : place);

  const translate = (key: string, options: Options = {}) => {
    const found = findOrPath(getPlace(options), key, options.count);
    return typeof found === 'string' ? insertValues(found, options) : found;
  };

  const optional = (key: string, options: Options = {}) => {
    const found = find(getPlace(options), key, options.count);
    return typeof found === 'string' ? insertValues(found, options) : undefined;
  };

  return Object.assign(translate, { optional, ...place });
}

const functions = new Map<string, ReturnType<typeof createTranslate>>();

/** Returns the same function for the same namespace and prefix, so that it can be a dependency of hooks. */
export function getTranslate<N extends Namespace, P extends KeyPrefix<N> = ''>(
  namespace: N,
  keyPrefix = '' as P,
): TranslateWithin<N, P> {
  const id = `${namespace}:${keyPrefix}`;
  const translate = functions.get(id) ?? createTranslate({ namespace, keyPrefix });
  functions.set(id, translate);
  // `createTranslate` accepts any key and values. The types of the tables restrict them here.
  return translate as unknown as TranslateWithin<N, P>;
}
