import { ENV_DEV } from './developmentSettings';

const FLAGS = ['isDev', 'hasAndroidGoogleServicesFile'] as const;
type Flag = (typeof FLAGS)[number];

/** Flags are booleans. All other settings are strings, and empty if no source has them. */
type Settings<Key extends string> = { [K in Key]: K extends Flag ? boolean : string };

/** Takes each setting from the first source with a value. In development builds, `developmentSettings` come first. */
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
