import {
  Accuracy,
  enableNetworkProviderAsync,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  getProviderStatusAsync,
  requestForegroundPermissionsAsync,
  type LocationOptions,
  watchPositionAsync,
} from 'expo-location';
import { Alert, Linking } from 'react-native';
import { waitForForeground } from './waitForForeground';

/** Coordinates in degrees; the timestamp in milliseconds since 1970. */
export interface DevicePosition {
  coords: { latitude: number; longitude: number };
  timestamp: number;
}

export interface LocationPermission {
  granted: boolean;
  /**
   * Whether the app can ask again. False once the user has refused for good: only the system's settings can change
   * that.
   */
  canAskAgain: boolean;
}

export interface SettingsAlert {
  title: string;
  message: string;
  /** The label of the button that opens the settings. */
  button: string;
  cancel: string;
}

export interface DeviceLocation {
  /** Reads the current permission without asking the user. */
  getPermission(): Promise<LocationPermission>;
  requestPermission(): Promise<LocationPermission>;
  /** Offers to turn location services on, where the system can. Resolves after the user's answer, whatever it is. */
  turnOn(): Promise<void>;
  /** Reads the device's position, without a timeout. */
  getCurrentPosition(): Promise<DevicePosition>;
  /** Reports the device's moves, if the user has given permission. Returns a function that stops the reports. */
  watchPosition(onMove: (position: DevicePosition) => void): () => void;
  /** Shows a system alert with a button that opens the app's settings. */
  alertAboutSettings(alert: SettingsAlert): void;
}

/** In metres. */
const SHORTEST_MOVE = 10;

/** How long after the return to the app the user's answer may arrive, in milliseconds. */
const ANSWER_DELAY = 500;

/** How long the device may look for its position before a recent one is used, in milliseconds. */
const PATIENCE = 4000;

/** The greatest age of a recent position, in milliseconds. */
const RECENT = 300_000;

export const deviceLocation: DeviceLocation = {
  getPermission: getForegroundPermissionsAsync,
  async requestPermission() {
    await waitForAnswer(requestForegroundPermissionsAsync());
    return getForegroundPermissionsAsync();
  },
  turnOn: () => waitForAnswer(enableNetworkProviderAsync()).catch(() => undefined),
  async getCurrentPosition() {
    // On Android, only `Accuracy.High` uses GPS, which can be on while the position by network is off.
    const { networkAvailable = true } = await getProviderStatusAsync();
    return readPosition({
      accuracy: networkAvailable ? Accuracy.Balanced : Accuracy.High,
      mayShowUserSettingsDialog: false,
    });
  },
  watchPosition: (onMove) => {
    const watch = watchPositionAsync(
      // Following the position is no request of the user: do not offer to turn location services on.
      { accuracy: Accuracy.Balanced, distanceInterval: SHORTEST_MOVE, mayShowUserSettingsDialog: false },
      onMove,
    ).catch(() => undefined);
    return () => void watch.then((subscription) => subscription?.remove());
  },
  alertAboutSettings: ({ title, message, button, cancel }) =>
    Alert.alert(
      title,
      message,
      [
        { text: cancel, style: 'cancel' },
        { text: button, onPress: () => void Linking.openSettings() },
      ],
      { cancelable: true },
    ),
};

/**
 * Some phones do not answer for minutes, or not at all, if they cannot see the sky or a known network. A recent position
 * then counts as the current one.
 */
function readPosition(options: LocationOptions): Promise<DevicePosition> {
  return new Promise((resolve, reject) => {
    const useRecent = async (error?: unknown) => {
      const recent = await getLastKnownPositionAsync({ maxAge: RECENT }).catch(() => null);
      if (recent) resolve(recent);
      else if (error) reject(error);
    };
    const timer = setTimeout(useRecent, PATIENCE);
    getCurrentPositionAsync(options)
      .then(resolve, useRecent)
      .finally(() => clearTimeout(timer));
  });
}

/**
 * Waits for the user's answer to a dialog of the system, or for the next return to the app. If the phone is locked
 * while the dialog is open, the dialog closes without an answer, and its promise never settles.
 */
async function waitForAnswer(answer: Promise<unknown>): Promise<void> {
  const comeBack = waitForForeground().then(
    () => new Promise((resolve) => setTimeout(resolve, ANSWER_DELAY)),
  );
  await Promise.race([answer, comeBack]);
}
