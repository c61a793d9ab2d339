import type { ExpoConfig } from 'expo/config';
import { operatingSystem } from './system';

export interface Build {
  name: string | undefined;
  version: string | undefined;
  runtimeVersion: string | undefined;
  /** The number of the build: a string on iOS, the numeric version code on Android. */
  buildNumber: string | number | undefined;
  /** The scheme of the app's own links: "velmaro://". */
  appLink: string;
}

/** The values that phones and browsers read from the app configuration in the same way. */
export function describeBuild(build: Partial<ExpoConfig>): Build {
  const { name, version, runtimeVersion, scheme, ios, android } = build;
  return {
    name,
    version,
    runtimeVersion: typeof runtimeVersion === 'string' ? runtimeVersion : undefined,
    buildNumber: operatingSystem === 'ios' ? ios?.buildNumber : android?.versionCode,
    appLink: `${scheme}://`,
  };
}
