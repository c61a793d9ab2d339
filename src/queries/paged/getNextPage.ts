/** The number of the page after those loaded, if there is one. A page that lacks its total ends the list. */
export function getNextPage(pagesLoaded: readonly unknown[], totalPages: number): number | undefined {
  const nextPage = pagesLoaded.length + 1;
  return nextPage <= totalPages ? nextPage : undefined;
}
