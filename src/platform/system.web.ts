import type { OperatingSystem } from './system';

/** Set `localStorage['operating-system'] = 'ios'` to see what iOS devices show, including tablet layouts. */
export const operatingSystem: OperatingSystem =
  window.localStorage.getItem('operating-system') === 'ios' ? 'ios' : 'android';
