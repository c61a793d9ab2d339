import { getLocales } from 'expo-localization';
import { Dimensions } from 'react-native';
import { getUserAgent, getUserAgentSync } from 'react-native-device-info';
import type { Device, ReadUserAgent } from './types';

const { width, height } = Dimensions.get('window');

export const device: Device = {
  locale: getLocales()[0]?.languageTag ?? 'fr-FR',
  userAgent: getUserAgentSync(),
  timeZoneOffset: new Date().getTimezoneOffset(),
  window: { width, height },
};

export const readUserAgent: ReadUserAgent = getUserAgent;
