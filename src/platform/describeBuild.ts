import type { ExpoConfig } from 'expo/config';
import { operatingSystem } from './system';
import type { Configuration } from './configuration';

/** The values that phones and browsers read from the app configuration in the same way. */
export function describeBuild(
  build: Partial<ExpoConfig>,
): Omit<Configuration, 'settings' | 'updateSettings'> {
  const { name, version, runtimeVersion, scheme, ios, android } = build;
  return {
    name,
    version,
    runtimeVersion: typeof runtimeVersion === 'string' ? runtimeVersion : undefined,
    buildNumber: operatingSystem === 'ios' ? ios?.buildNumber : android?.versionCode,
    appLink: `${scheme}://`,
  };
}
