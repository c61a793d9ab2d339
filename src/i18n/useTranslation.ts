import type { Namespace } from './namespaces';
import { getTranslate } from './translate';
import type { KeyPrefix, TranslateWithin } from './types';

/**
 * Returns the `t` of a namespace, by default `commons`. The language never changes while the app runs, so components
 * need not subscribe to it.
 */
export function useTranslation<N extends Namespace = 'commons', const P extends KeyPrefix<N> = ''>(
  namespace = 'commons' as N,
  { keyPrefix = '' as P }: { keyPrefix?: P } = {},
): { t: TranslateWithin<N, P> } {
  return { t: getTranslate(namespace, keyPrefix) };
}
