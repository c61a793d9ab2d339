import { getLocales } from 'expo-localization';
import { Dimensions } from 'react-native';
import { getUserAgent, getUserAgentSync } from 'react-native-device-info';

/** The device as the server is told about it, read once at start. */
export interface Device {
  /** "fr-FR" */
  locale: string;
  /** The web engine's own description; "unknown" on iOS, which tells it to `readUserAgent` alone. */
  userAgent: string;
  /** UTC minus local time, in minutes. */
  timeZoneOffset: number;
  window: { width: number; height: number };
}

/** The web engine's own description. An iPhone starts the engine to find out: ask once the app stands. */
export type ReadUserAgent = () => Promise<string>;

const { width, height } = Dimensions.get('window');

export const device: Device = {
  locale: getLocales()[0]?.languageTag ?? 'fr-FR',
  userAgent: getUserAgentSync(),
  timeZoneOffset: new Date().getTimezoneOffset(),
  window: { width, height },
};

export const readUserAgent: ReadUserAgent = getUserAgent;
