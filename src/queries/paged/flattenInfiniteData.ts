import type { InfiniteData } from '@tanstack/react-query';

type ListField<Page> = {
  [Name in keyof Page]: Page[Name] extends readonly unknown[] ? Name : never;
}[keyof Page];

/** The lists of all loaded pages as one. */
export function flattenInfiniteData<Page, Field extends ListField<Page>>(
  data: InfiniteData<Page> | undefined,
  field: Field,
): Page[Field] {
  const lists = (data?.pages ?? []).map((page) => page[field] ?? []) as unknown[][];
  return lists.flat() as Page[Field];
}
