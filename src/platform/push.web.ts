import type { PushService } from './push';

const getToken = () => window.localStorage.getItem('push-token');

/** Browsers are no phones; `localStorage['push-token']` makes one register as if it were a phone with that token. */
export const pushService: PushService = {
  isPhysicalDevice: () => getToken() !== null,
  getSystemName: () => 'Android',
  getDeviceName: () => 'browser',
  requestPermission: async () => true,
  getToken: async () => getToken() ?? '',
  createChannel: async () => {},
  showInForeground: () => {},
};
