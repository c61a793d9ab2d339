import { cloneElement, type ReactElement, type ReactNode } from 'react';
import { insertValues } from './insertValues';
import { keepPunctuation } from './keepPunctuation';
import type { Namespace } from './namespaces';
import { findOrPath } from './translate';
import type { Key, KeyPrefix, Tag, TranslateWithin, Values } from './types';

/** Splits a text into plain stretch, tag, tagged stretch, plain stretch and so on. */
const TAGGED_STRETCH = /<(\w+)>([\s\S]*?)<\/\1>/;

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
  /** What the tags of the text stand for: a list for <0>, a record for <Highlighted>. */
  components: Components<Tag<N, P, K>>;
} & Count<Values<N, P, K>> &
  OtherValues<Values<N, P, K>>;

/** A text whose tagged stretches show inside elements. Tags are read before values go in: a value is plain text. */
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
  const stretches = text.split(TAGGED_STRETCH);
  return stretches.map((stretch, index) => {
    if (index % 3 === 1) return null;
    const content = keepPunctuation(insertValues(stretch, { ...values, count }));
    const element = index % 3 === 2 ? elements[stretches[index - 1] ?? ''] : undefined;
    return element ? cloneElement(element, { key: index }, content) : content;
  });
}

/** Words alone, as the name of what shows the text. */
export function withoutTags(text: string): string {
  return text.replace(/<\/?\w+>/g, '');
}
