import type { Device } from './types';

export const device: Device = {
  locale: navigator.language,
  userAgent: navigator.userAgent,
  timeZoneOffset: new Date().getTimezoneOffset(),
  window: { width: window.innerWidth, height: window.innerHeight },
};
