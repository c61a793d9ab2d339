import Constants from 'expo-constants';
import { manifest } from 'expo-updates';
import type { ExpoConfig } from 'expo/config';
import { describeBuild } from './describeBuild';

/** The running build's app configuration, see `app.config.ts`. */
export interface Configuration {
  name: string | undefined;
  version: string | undefined;
  runtimeVersion: string | undefined;
  /** A string on iOS, the numeric version code on Android. */
  buildNumber: string | number | undefined;
  /** The scheme of the app's own links: "velmaro://". */
  appLink: string;
  /** The build's settings. */
  settings: Record<string, unknown>;
  /** Settings of the running over-the-air update; empty without one. */
  updateSettings: Record<string, unknown>;
}

const running: Partial<ExpoConfig> = Constants.expoConfig ?? {};
const update = manifest as { extra?: { expoClient?: { extra?: Record<string, unknown> } } };

export const configuration: Configuration = {
  ...describeBuild(running),
  settings: running.extra ?? {},
  updateSettings: update.extra?.expoClient?.extra ?? {},
};
