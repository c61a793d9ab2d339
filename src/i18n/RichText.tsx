import { cloneElement, type ReactElement, type ReactNode } from 'react';
import { insertValues } from './insertValues';
import { find } from './translate';
import type { Key, KeyPrefix, Namespace, TranslateWithin, Values } from './types';

const TAGGED = /<(\w+)>([\s\S]*?)<\/\1>/g;

type Components = readonly ReactElement[] | Readonly<Record<string, ReactElement>>;

type Given<V> = ('count' extends keyof V ? { count: number } : { count?: undefined }) &
  ([Exclude<keyof V, 'count'>] extends [never] ? { values?: undefined } : { values: Omit<V, 'count'> });

type RichTextProps<N extends Namespace, P extends KeyPrefix<N>, K extends Key<N, P>> = {
  t: TranslateWithin<N, P>;
  i18nKey: K;
  /** The elements that the tags of the text stand for: a list for <0>, a record for <Highlighted>. */
  components: Components;
} & Given<Values<N, P, K>>;

/** A text whose tagged stretches are shown inside elements. Tags are read first: a value is always plain text. */
export function RichText<N extends Namespace, P extends KeyPrefix<N>, K extends Key<N, P>>({
  t,
  i18nKey,
  components,
  count,
  values,
}: RichTextProps<N, P, K>): ReactNode {
  const text = String(find(t, i18nKey, count));
  const allValues = { ...values, count };
  const elements = components as Readonly<Record<string, ReactElement>>;
  const parts: ReactNode[] = [];
  let end = 0;
  for (const match of text.matchAll(TAGGED)) {
    const [stretch, tag = '', content = ''] = match;
    const element = elements[tag];
    const plain = insertValues(content, allValues);
    parts.push(insertValues(text.slice(end, match.index), allValues));
    parts.push(element ? cloneElement(element, { key: match.index }, plain) : plain);
    end = match.index + stretch.length;
  }
  parts.push(insertValues(text.slice(end), allValues));
  return parts;
}
