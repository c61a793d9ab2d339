import type { PushService } from './push';

const getToken = () => window.localStorage.getItem('push-token');

/** Browsers do not register, unless `localStorage['push-token']` holds a token to register with, for tests. */
export const pushService: PushService = {
  isPhysicalDevice: () => getToken() !== null,
  getSystemName: () => 'Android',
  getDeviceName: () => 'browser',
  requestPermission: async () => true,
  getToken: async () => getToken() ?? '',
  createChannel: async () => {},
  showInForeground: () => {},
};
