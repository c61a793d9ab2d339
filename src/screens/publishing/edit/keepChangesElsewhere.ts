import { isDeepEqual } from '@/forms/isDeepEqual';
import type { RideStepsValues } from '../stepsValues';

interface Versions<Value> {
  /** The values that the steps show, with the user's changes. */
  edited: Value;
  opened: Value;
  /** The stored values, which another device may have changed since. */
  newest: Value;
}

type Members = Partial<Record<string, unknown>>;

/** Merges the changes of two devices: a value that was not changed in the steps is taken from `newest`. */
export function keepChangesElsewhere({ edited, opened, newest }: Versions<RideStepsValues>): RideStepsValues {
  const steps = Object.keys({ ...newest, ...edited }) as (keyof RideStepsValues)[];
  return Object.fromEntries(
    steps.map((step) => [
      step,
      mergeMembers({ edited: { ...edited[step] }, opened: { ...opened[step] }, newest: { ...newest[step] } }),
    ]),
  );
}

function mergeMembers({ edited, opened, newest }: Versions<Members>): Members {
  const merge = (name: string) => {
    const [ours, before, theirs] = [edited[name], opened[name], newest[name]];
    if (isDeepEqual(ours, before)) return theirs;
    if (!Array.isArray(ours)) return ours;
    return mergeItems({ edited: ours, opened: before ?? [], newest: theirs ?? [] } as Versions<Members[]>);
  };
  return Object.fromEntries(Object.keys({ ...newest, ...edited }).map((name) => [name, merge(name)]));
}

/** Merges objects or photos by their ids. New ones have no id yet. */
function mergeItems({ edited, opened, newest }: Versions<Members[]>): Members[] {
  const find = (items: Members[], { id }: Members) =>
    items.find((item) => id !== undefined && item.id === id);
  const merge = (item: Members) => {
    const [before, theirs] = [find(opened, item), find(newest, item)];
    if (theirs) return [mergeMembers({ edited: item, opened: { ...before }, newest: theirs })];
    return before ? [] : [item];
  };
  const added = newest.filter((item) => !find(opened, item) && !find(edited, item));
  return [...edited.flatMap(merge), ...added];
}
