import { getLocales } from 'expo-localization';
import { Dimensions } from 'react-native';
import { getUserAgent, getUserAgentSync } from 'react-native-device-info';

/** Device data that is read once at start and sent to the server as request headers. */
export interface Device {
  /** "fr-FR" */
  locale: string;
  /** The user agent, "unknown" on iOS, where only `readUserAgent` can tell. */
  userAgent: string;
  /** UTC minus local time, in minutes. */
  timeZoneOffset: number;
  window: { width: number; height: number };
}

/** iOS starts a web view to read the user agent, which is slow: call this after the first screen has rendered. */
export type ReadUserAgent = () => Promise<string>;

const { width, height } = Dimensions.get('window');

export const device: Device = {
  locale: getLocales()[0]?.languageTag ?? 'fr-FR',
  userAgent: getUserAgentSync(),
  timeZoneOffset: new Date().getTimezoneOffset(),
  window: { width, height },
};

export const readUserAgent: ReadUserAgent = getUserAgent;
