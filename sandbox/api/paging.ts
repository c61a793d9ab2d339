const DEFAULT_SIZE = 10;
const MAX_SIZE = 150;

/** The items of one page, according to the query's `page` and `per_page`. */
export function takePage<Item>(items: Item[], query: URLSearchParams): Item[] {
  const page = readCount(query, 'page', 1);
  const size = readSize(query);
  return items.slice((page - 1) * size, page * size);
}

export function countPages(items: unknown[], query: URLSearchParams): number {
  return Math.ceil(items.length / readSize(query));
}

function readSize(query: URLSearchParams): number {
  return Math.min(readCount(query, 'per_page', DEFAULT_SIZE), MAX_SIZE);
}

function readCount(query: URLSearchParams, name: string, otherwise: number): number {
  const count = Number(query.get(name));
  return Number.isInteger(count) && count > 0 ? count : otherwise;
}
