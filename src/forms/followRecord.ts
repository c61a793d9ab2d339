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
 * Returns the record's current values with the user's changes, field by field. The value of a field stays whole: a street
 * from one device and the coordinates from another would make a place that does not exist. Only lists of items with ids
 * are merged item by item.
 */
export function followRecord<Value>({ typed, shown, record }: Versions<Value>): Value;
export function followRecord({ typed, shown, record }: Versions<unknown>): unknown {
  return followMembers({ typed, shown, record }, followField);
}

/** Does the same as `followRecord` for a form whose fields stand in sections, as the steps of a wizard do. */
export function followSections<Value>({ typed, shown, record }: Versions<Value>): Value;
export function followSections({ typed, shown, record }: Versions<unknown>): unknown {
  return followMembers({ typed, shown, record }, followRecord);
}

function followMembers(
  { typed, shown, record }: Versions<unknown>,
  follow: (versions: Versions<unknown>) => unknown,
): unknown {
  if (isDeepEqual(typed, shown)) return record;
  if (!isRecord(typed) || !isRecord(shown) || !isRecord(record)) return typed;
  const names = Object.keys({ ...record, ...typed });
  return Object.fromEntries(
    names.map((name) => [name, follow({ typed: typed[name], shown: shown[name], record: record[name] })]),
  );
}

function followField({ typed, shown, record }: Versions<unknown>): unknown {
  if (isDeepEqual(typed, shown)) return record;
  if (isDeepEqual(shown, record) || !Array.isArray(typed)) return typed;
  return followItems({ typed: typed as Item[], shown: toItems(shown), record: toItems(record) });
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
