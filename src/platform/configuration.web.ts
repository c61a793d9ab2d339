import type { ExpoConfig } from 'expo/config';
import { describeBuild } from './describeBuild';
import type { Configuration } from './configuration';

/** The bundler writes the app's configuration in place of this name. */
const running = JSON.parse(process.env.APP_MANIFEST ?? '{}') as Partial<ExpoConfig>;

/** An exported app finds its servers where its own page came from. */
function fromThisOrigin(value: unknown) {
  return __DEV__ || typeof value !== 'string' ? value : value.replace('localhost:4010', window.location.host);
}

export const configuration: Configuration = {
  ...describeBuild(running),
  settings: Object.fromEntries(
    Object.entries(running.extra ?? {}).map(([key, value]) => [key, fromThisOrigin(value)]),
  ),
  updateSettings: {},
};
