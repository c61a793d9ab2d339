import Constants from 'expo-constants';
import { manifest } from 'expo-updates';
import type { ExpoConfig } from 'expo/config';
import { describeBuild } from './describeBuild';

/** What the running build knows of itself. */
export interface Configuration {
  name: string | undefined;
  version: string | undefined;
  runtimeVersion: string | undefined;
  /** A text on iOS; on Android a number, which the system calls version code. */
  buildNumber: string | number | undefined;
  /** What the app's own links begin with: "velmaro://". */
  appLink: string;
  /** Settings of the installed build. */
  settings: Record<string, unknown>;
  /** Settings carried by the over-the-air update that runs, if one does. */
  updateSettings: Record<string, unknown>;
}

const running: Partial<ExpoConfig> = Constants.expoConfig ?? {};
const update = manifest as { extra?: { expoClient?: { extra?: Record<string, unknown> } } };

export const configuration: Configuration = {
  ...describeBuild(running),
  settings: running.extra ?? {},
  updateSettings: update.extra?.expoClient?.extra ?? {},
};
