import { isDeepEqual, isRecord } from './isDeepEqual';

interface Versions<Value> {
  /** The form's current values. */
  typed: Value;
  /** The record's values when the form was last updated from it. */
  shown: Value;
  /** The record's current values. */
  record: Value;
}

/**
 * Returns the record's current values with the user's changes. Records are merged field by field, and lists item by
 * item if the items have ids. Without ids, a list that the user has changed is kept as a whole.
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
    // This form may have sent the item before. It then has an id in the record, even if the server's answer was lost.
    if (!isKnown(item)) return added.find(({ id, ...content }) => isDeepEqual(content, item)) ?? item;
    const [shownItem, recordItem] = [find(shown, item), find(record, item)];
    if (!shownItem) return item;
    if (recordItem) return followRecord({ typed: item, shown: shownItem, record: recordItem });
    // Another device has deleted the item. If the user has changed it, keep it as a new one.
    return isDeepEqual(item, shownItem) ? [] : { ...item, id: undefined };
  });
  return [...kept, ...added.filter((item) => !kept.includes(item))];
}

/** Ids of records are numbers. Places have texts, which change when a place is saved. */
const isKnown = ({ id }: Item) => typeof id === 'number';
const find = (items: Item[], { id }: Item) => items.find((item) => isKnown(item) && item.id === id);
