import Constants from 'expo-constants';
import { manifest } from 'expo-updates';
import type { ExpoConfig } from 'expo/config';
import { type Build, describeBuild } from './describeBuild';

/** The running build's app configuration, see `app.config.ts`. */
export interface Configuration extends Build {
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
