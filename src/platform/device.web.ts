import type { Device, ReadUserAgent } from './device';

export const device: Device = {
  locale: navigator.language,
  userAgent: navigator.userAgent,
  timeZoneOffset: new Date().getTimezoneOffset(),
  window: { width: window.innerWidth, height: window.innerHeight },
};

export const readUserAgent: ReadUserAgent = async () => navigator.userAgent;
