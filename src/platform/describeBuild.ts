import type { ExpoConfig } from 'expo/config';
import { operatingSystem } from './system';
import type { Configuration } from './configuration';

/** What phones and browsers read alike from the app's configuration. */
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
