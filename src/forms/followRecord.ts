import { isDeepEqual, isRecord } from './isDeepEqual';

interface Versions<Value> {
  /** What the form holds. */
  typed: Value;
  /** What the record held when the form followed it last. */
  shown: Value;
  /** What the record holds now. */
  record: Value;
}

/**
 * The record with the user's changes to the form. Records are followed field by field, and lists item by item where the
 * items have ids. Another list stays whole once the user has changed it.
 */
export function followRecord<Value>({ typed, shown, record }: Versions<Value>): Value;
export function followRecord({ typed, shown, record }: Versions<unknown>): unknown {
  if (isDeepEqual(typed, shown)) return record;
  if (isDeepEqual(shown, record) || !isRecord(typed) || !isRecord(shown) || !isRecord(record)) return typed;
  if (Array.isArray(typed)) return followItems({ typed, shown: toItems(shown), record: toItems(record) });

  const follow = (name: string) =>
    followRecord({ typed: typed[name], shown: shown[name], record: record[name] });
  return Object.fromEntries(Object.keys({ ...record, ...typed }).map((name) => [name, follow(name)]));
}

interface Item {
  id?: unknown;
}

const toItems = (list: unknown): Item[] => (Array.isArray(list) ? list : []);

function followItems({ typed, shown, record }: Versions<Item[]>): Item[] {
  if (![...typed, ...record].some(isKnown)) return typed;
  const added = record.filter((item) => isKnown(item) && !find(shown, item) && !find(typed, item));
  const kept = typed.flatMap((item) => {
    // An item that was sent from here has its id from the server, even if the answer was lost.
    if (!isKnown(item)) return added.find(({ id, ...content }) => isDeepEqual(content, item)) ?? item;
    const [shownItem, recordItem] = [find(shown, item), find(record, item)];
    if (!shownItem) return item;
    if (recordItem) return followRecord({ typed: item, shown: shownItem, record: recordItem });
    // Another device has deleted the item. What the user has typed in it makes it a new one.
    return isDeepEqual(item, shownItem) ? [] : { ...item, id: undefined };
  });
  return [...kept, ...added.filter((item) => !kept.includes(item))];
}

const isKnown = ({ id }: Item) => id !== undefined;
const find = (items: Item[], { id }: Item) => items.find((item) => isKnown(item) && item.id === id);
