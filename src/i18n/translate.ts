import i18next from './index';
import { insertValues } from './insertValues';
import type { KeyPrefix, Namespace, TranslateWithin } from './types';

interface Place {
  namespace: Namespace;
  keyPrefix: string;
}

interface Options extends Record<string, unknown> {
  ns?: Namespace;
  count?: number;
}

/** What the tables hold at a key, placeholders and tags untouched. In French 0 and 1 are singular. */
export function find({ namespace, keyPrefix }: Place, key: string, count = 0): unknown {
  const path = keyPrefix ? `${keyPrefix}.${key}` : key;
  return i18next.t(count > 1 ? [`${path}_other`, path] : path, { ns: namespace, skipInterpolation: true });
}

function createTranslate(place: Place) {
  // A key of another namespace is a whole path: the prefix belongs to the function's own namespace.
  const getPlace = ({ ns }: Options) => (ns ? { namespace: ns, keyPrefix: '' } : place);

  const translate = (key: string, options: Options = {}) => {
    const found = find(getPlace(options), key, options.count);
    return typeof found === 'string' ? insertValues(found, options) : found;
  };

  const optional = (key: string, options: Options = {}) => {
    const { namespace, keyPrefix } = getPlace(options);
    if (!i18next.exists(keyPrefix ? `${keyPrefix}.${key}` : key, { ns: namespace })) return undefined;
    const text = translate(key, options);
    return typeof text === 'string' ? text : undefined;
  };

  return Object.assign(translate, { optional, ...place });
}

const functions = new Map<string, ReturnType<typeof createTranslate>>();

/** The same function for the same place every time, so that it can be a dependency of hooks. */
export function getTranslate<N extends Namespace = 'commons', P extends KeyPrefix<N> = ''>(
  namespace: N,
  keyPrefix: P,
): TranslateWithin<N, P> {
  const id = `${namespace}:${keyPrefix}`;
  const translate = functions.get(id) ?? createTranslate({ namespace, keyPrefix });
  functions.set(id, translate);
  // The tables give the types of keys, values and results; the function itself reads any of them.
  return translate as unknown as TranslateWithin<N, P>;
}
