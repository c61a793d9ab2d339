import type * as LaterParts from '@/app/laterParts';
import { type ComponentType, lazy } from 'react';

type Parts = typeof LaterParts;

/** The names of the parts that are components without props. */
type ComponentName = {
  [Name in keyof Parts]: Parts[Name] extends () => unknown ? Name : never;
}[keyof Parts];

let load: (() => Promise<Parts>) | undefined;
let loadedParts: Parts | undefined;

/** Called at start by `src/app`, which this folder cannot import. */
export function setLaterParts(loadLaterParts: () => Promise<Parts>): void {
  load = loadLaterParts;
}

/** Loads all code that the first screen does not need. Later calls return the same parts. */
export async function loadLaterParts(): Promise<Parts> {
  if (!load) throw new Error('Call setLaterParts first.');
  loadedParts = await load();
  return loadedParts;
}

/** A component of the later parts. Render it inside a `Suspense`. */
export function createLaterComponent(name: ComponentName) {
  return lazy<ComponentType>(() =>
    loadedParts ? createKeptPromise({ default: loadedParts[name] }) : loadLaterComponent(name),
  );
}

async function loadLaterComponent(name: ComponentName): Promise<{ default: ComponentType }> {
  return { default: (await loadLaterParts())[name] };
}

/**
 * A promise that resolves synchronously. With an ordinary one, React would render the fallback of the `Suspense` first,
 * and keep it visible for 300 milliseconds.
 */
function createKeptPromise<Value>(value: Value): Promise<Value> {
  return { then: (receive: (value: Value) => void) => receive(value) } as Promise<Value>;
}
