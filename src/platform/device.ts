import { getLocales } from 'expo-localization';
import { Dimensions } from 'react-native';
import { getUserAgent } from 'react-native-device-info';

/** Device data that is read once at start and sent to the server as request headers. */
export interface Device {
  /** "fr-FR" */
  locale: string;
  /** UTC minus local time, in minutes. */
  timeZoneOffset: number;
  window: { width: number; height: number };
}

/** Starts the system's web view to read the user agent, which blocks the main thread for a moment. */
export type ReadUserAgent = () => Promise<string>;

const { width, height } = Dimensions.get('window');

export const device: Device = {
  locale: getLocales()[0]?.languageTag ?? 'fr-FR',
  timeZoneOffset: new Date().getTimezoneOffset(),
  window: { width, height },
};

export const readUserAgent: ReadUserAgent = getUserAgent;
