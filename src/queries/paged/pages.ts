import type { InfiniteData } from '@tanstack/react-query';

/** The number of the page after those loaded, if there is one. A page that lacks its total ends the list. */
export function getNextPage(pagesLoaded: readonly unknown[], totalPages: number): number | undefined {
  const nextPage = pagesLoaded.length + 1;
  return nextPage <= totalPages ? nextPage : undefined;
}

export type ListField<Page> = {
  [Name in keyof Page]: Page[Name] extends readonly unknown[] ? Name : never;
}[keyof Page];

/**
 * The lists of all loaded pages as one. What is added on the server between two pages pushes a record from the first to
 * the second: it counts once.
 */
export function flattenInfiniteData<Page, Field extends ListField<Page>>(
  data: InfiniteData<Page> | undefined,
  field: Field,
): Page[Field] {
  const records = new Map<unknown, unknown>();
  for (const page of data?.pages ?? []) {
    for (const record of (page[field] ?? []) as { id?: number | string }[]) {
      records.set(record.id ?? record, record);
    }
  }
  return [...records.values()] as Page[Field];
}
