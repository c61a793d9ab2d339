import type { DeviceLocation, LocationPermission } from './location';

/** In milliseconds. While a browser watches, it has no newer position before the device has moved. */
const RECENT = 300_000;

export const deviceLocation: DeviceLocation = {
  getPermission: async () => toPermission((await navigator.permissions.query({ name: 'geolocation' })).state),

  /** Browsers ask when a position is first read; the answer counts, not the position. */
  requestPermission: async () => {
    const status = await navigator.permissions.query({ name: 'geolocation' });
    return new Promise((resolve) => {
      const answer = () => resolve(toPermission(status.state));
      status.addEventListener('change', answer, { once: true });
      // Safari goes on saying "prompt" after the user has agreed.
      navigator.geolocation.getCurrentPosition(() => resolve(toPermission('granted')), answer);
    });
  },

  getCurrentPosition: () =>
    new Promise((resolve, reject) =>
      navigator.geolocation.getCurrentPosition(resolve, reject, { maximumAge: RECENT }),
    ),

  watchPosition: (onMove) => {
    const watch = navigator.geolocation.watchPosition(onMove, () => undefined);
    return () => navigator.geolocation.clearWatch(watch);
  },

  /** No page may open the browser's settings; the alert says what to look for there. */
  alertAboutSettings: ({ title, message }) => window.alert(`${title}\n\n${message}`),
};

function toPermission(state: PermissionState): LocationPermission {
  return { granted: state === 'granted', canAskAgain: state === 'prompt' };
}
