import type { RideRecord } from '../store/records';
import { simplify } from '../texts';

/** Whether the ride's title, towns or id contain the query's `search` text. */
export function isSearched({ id, title, from, to }: RideRecord, query: URLSearchParams): boolean {
  const search = simplify(query.get('search')?.trim() ?? '');
  return simplify(`${title} ${from.city} ${to.city} ${id}`).includes(search);
}

/** The items in the states that the query names, or all items if it names none. The newest come first. */
export function takeStates<Item extends { state: string; created_at: string }>(
  items: Item[],
  query: URLSearchParams,
): Item[] {
  const states = [...query.getAll('state[]'), ...query.getAll('state')];
  return items
    .filter(({ state }) => states.length === 0 || states.includes(state))
    .sort((a, b) => b.created_at.localeCompare(a.created_at));
}

export function countStates(items: { state: string }[]): Record<string, number> {
  const counts: Record<string, number> = {};
  for (const { state } of items) counts[state] = (counts[state] ?? 0) + 1;
  return counts;
}
