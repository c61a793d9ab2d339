import type { ExpoConfig } from 'expo/config';
import { describeBuild } from './describeBuild';
import type { Configuration } from './configuration';

/** The bundler replaces `process.env.APP_MANIFEST` with the app configuration. */
const running = JSON.parse(process.env.APP_MANIFEST ?? '{}') as Partial<ExpoConfig>;

/** Points an exported app at the server that has served its page, whatever its port. */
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
