import type * as LaterParts from '@/app/laterParts';
import { type ComponentType, lazy } from 'react';

type Parts = typeof LaterParts;

/** Those that are components without properties. */
type ComponentName = {
  [Name in keyof Parts]: Parts[Name] extends () => unknown ? Name : never;
}[keyof Parts];

let load: (() => Promise<Parts>) | undefined;
let loadedParts: Parts | undefined;

/** The top of the app says how to load what its first screen does not need. */
export function setLaterParts(loadLaterParts: () => Promise<Parts>): void {
  load = loadLaterParts;
}

/** Loads the rest of the app, once; whoever needs a part of it early waits here. */
export async function loadLaterParts(): Promise<Parts> {
  if (!load) throw new Error('Nobody has said how to load the rest of the app.');
  loadedParts = await load();
  return loadedParts;
}

/** A component of the later parts, to be drawn inside a Suspense. */
export function createLaterComponent(name: ComponentName) {
  return lazy<ComponentType>(() =>
    loadedParts ? createKeptPromise({ default: loadedParts[name] }) : loadLaterComponent(name),
  );
}

async function loadLaterComponent(name: ComponentName): Promise<{ default: ComponentType }> {
  return { default: (await loadLaterParts())[name] };
}

/**
 * Answers at once, where a real promise answers a moment later: React would meanwhile draw the fallback, and leave it
 * on the screen for a third of a second.
 */
function createKeptPromise<Value>(value: Value): Promise<Value> {
  return { then: (receive: (value: Value) => void) => receive(value) } as Promise<Value>;
}
