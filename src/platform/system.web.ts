import type { OperatingSystem } from './system';

/** `localStorage['operating-system'] = 'ios'` shows a developer what iOS devices get, tablet layouts among it. */
export const operatingSystem: OperatingSystem =
  window.localStorage.getItem('operating-system') === 'ios' ? 'ios' : 'android';
