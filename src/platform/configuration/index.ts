import Constants from 'expo-constants';
import { manifest } from 'expo-updates';
import type { Configuration } from './types';

const running = Constants.expoConfig;
const update = manifest as { extra?: { expoClient?: { extra?: Record<string, unknown> } } };

export const configuration: Configuration = {
  version: running?.version,
  runtimeVersion: typeof running?.runtimeVersion === 'string' ? running.runtimeVersion : undefined,
  settings: running?.extra ?? {},
  updateSettings: update.extra?.expoClient?.extra ?? {},
};
