import { cloneElement, type ReactElement, type ReactNode } from 'react';
import { insertValues } from './insertValues';
import { keepPunctuation } from './keepPunctuation';
import type { Namespace } from './namespaces';
import { findOrPath } from './translate';
import type { Key, KeyPrefix, Tag, TranslateWithin, Values } from './types';

/** Splits a text into plain part, tag name, tagged part, plain part and so on. */
const TAGGED_PART = /<(\w+)>([\s\S]*?)<\/\1>/;

type Count<AllValues> = 'count' extends keyof AllValues ? { count: number } : { count?: undefined };

type OtherValues<AllValues> = [Exclude<keyof AllValues, 'count'>] extends [never]
  ? { values?: undefined }
  : { values: Omit<AllValues, 'count'> };

type Components<Tags extends string> = [Tags] extends ['0']
  ? readonly ReactElement[]
  : Readonly<Record<Tags, ReactElement>>;

type RichTextProps<N extends Namespace, P extends KeyPrefix<N>, K extends Key<N, P>> = {
  t: TranslateWithin<N, P>;
  i18nKey: K;
  /** The element for each tag of the text: a list for <0>, a record for <Highlighted>. */
  components: Components<Tag<N, P, K>>;
} & Count<Values<N, P, K>> &
  OtherValues<Values<N, P, K>>;

/**
 * Renders a text with its tagged parts inside elements. Values are inserted after the tags were parsed, so that tags in
 * a value stay plain text.
 */
export function RichText<N extends Namespace, P extends KeyPrefix<N>, K extends Key<N, P>>({
  t,
  i18nKey,
  components,
  count,
  values,
}: RichTextProps<N, P, K>): ReactNode {
  const text = findOrPath(t, i18nKey, count);
  if (typeof text !== 'string') return null;

  const elements = components as Readonly<Partial<Record<string, ReactElement>>>;
  const parts = text.split(TAGGED_PART);
  return parts.map((part, index) => {
    if (index % 3 === 1) return null;
    const content = keepPunctuation(insertValues(part, { ...values, count }));
    const element = index % 3 === 2 ? elements[parts[index - 1] ?? ''] : undefined;
    return element ? cloneElement(element, { key: index }, content) : content;
  });
}

/** Removes the tags from a text that is used as an accessible name. */
export function withoutTags(text: string): string {
  return text.replace(/<\/?\w+>/g, '');
}
