import type * as LaterParts from '@/app/laterParts';

type Load = () => Promise<typeof LaterParts>;

let load: Load | undefined;

/** The top of the app says how to load what its first screen does not need. */
export function setLaterParts(loadLaterParts: Load): void {
  load = loadLaterParts;
}

/** Loads the rest of the app, once; whoever needs a part of it early waits here. */
export function loadLaterParts(): ReturnType<Load> {
  if (!load) throw new Error('Nobody has said how to load the rest of the app.');
  return load();
}
