import type { DeviceLocation, LocationPermission } from './location';

/** The greatest age of a position that still counts as current, in milliseconds: `watchPosition` reports only moves. */
const RECENT = 300_000;

export const deviceLocation: DeviceLocation = {
  getPermission: async () => toPermission((await navigator.permissions.query({ name: 'geolocation' })).state),

  /** Browsers ask for permission when a position is first read; the position itself is not used. */
  requestPermission: async () => {
    const status = await navigator.permissions.query({ name: 'geolocation' });
    return new Promise((resolve) => {
      const answer = () => resolve(toPermission(status.state));
      status.addEventListener('change', answer, { once: true });
      // Count a position as permission: in Safari, `status.state` stays "prompt" after the user has agreed.
      navigator.geolocation.getCurrentPosition(() => resolve(toPermission('granted')), answer);
    });
  },

  turnOn: async () => {},

  getCurrentPosition: () =>
    new Promise((resolve, reject) =>
      navigator.geolocation.getCurrentPosition(resolve, reject, { maximumAge: RECENT }),
    ),

  watchPosition: (onMove) => {
    const watch = navigator.geolocation.watchPosition(onMove, () => undefined);
    return () => navigator.geolocation.clearWatch(watch);
  },

  /** Pages cannot open the browser's settings, so the alert has no button for them. */
  alertAboutSettings: ({ title, message }) => window.alert(`${title}\n\n${message}`),
};

function toPermission(state: PermissionState): LocationPermission {
  return { granted: state === 'granted', canAskAgain: state === 'prompt' };
}
