import { ENV_DEV } from './developmentSettings';

const FLAGS = ['isDev', 'hasAndroidGoogleServicesFile'] as const;
type Flag = (typeof FLAGS)[number];

/** Flags are truthy or not; every other setting is a text, empty when no source has it. */
export type Settings<Key extends string> = { [K in Key]: K extends Flag ? boolean : string };

/** Takes each setting from the first source that has a usable value; development builds ask their own table first. */
export function resolveSettings<Key extends string>(
  keys: Key[],
  sources: Record<string, unknown>[],
  developmentSettings: Record<string, unknown> = ENV_DEV,
): Settings<Key> {
  const lookUp = (key: string) => sources.map((source) => source[key]).find(Boolean);
  const isDev = Boolean(lookUp('isDev'));

  const resolve = (key: Key) => {
    const value = (isDev && developmentSettings[key]) || lookUp(key);
    return (FLAGS as readonly string[]).includes(key) ? Boolean(value) : String(value ?? '');
  };
  return Object.fromEntries(keys.map((key) => [key, resolve(key)])) as Settings<Key>;
}
