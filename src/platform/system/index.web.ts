import type { OperatingSystem } from './types';

/** `localStorage['operating-system'] = 'ios'` shows a developer what iOS devices get, tablet layouts among it. */
export const operatingSystem: OperatingSystem =
  window.localStorage.getItem('operating-system') === 'ios' ? 'ios' : 'android';
