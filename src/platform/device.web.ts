import type { Device, ReadUserAgent } from './device';

export const device: Device = {
  locale: navigator.language,
  timeZoneOffset: new Date().getTimezoneOffset(),
  window: { width: window.innerWidth, height: window.innerHeight },
};

export const readUserAgent: ReadUserAgent = async () => navigator.userAgent;
