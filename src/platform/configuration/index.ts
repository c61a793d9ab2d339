import Constants from 'expo-constants';
import { manifest } from 'expo-updates';
import { describeBuild } from './describeBuild';
import type { ExpoConfig } from 'expo/config';
import type { Configuration } from './types';

const running: Partial<ExpoConfig> = Constants.expoConfig ?? {};
const update = manifest as { extra?: { expoClient?: { extra?: Record<string, unknown> } } };

export const configuration: Configuration = {
  ...describeBuild(running),
  settings: running.extra ?? {},
  updateSettings: update.extra?.expoClient?.extra ?? {},
};
