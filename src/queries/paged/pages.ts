import type { InfiniteData } from '@tanstack/react-query';

/**
 * Returns the number of the next page, or undefined after the last one. A total of 2.5 pages means three. A page without
 * its total ends the list.
 */
export function getNextPage(pagesLoaded: readonly unknown[], totalPages: number): number | undefined {
  return pagesLoaded.length < totalPages ? pagesLoaded.length + 1 : undefined;
}

export type ListField<Page> = {
  [Name in keyof Page]: Page[Name] extends readonly unknown[] ? Name : never;
}[keyof Page];

/**
 * Joins the lists of all loaded pages. A record added on the server between two fetches moves another one to the next
 * page, so records that arrive twice are kept once.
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
