import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
  watchPositionAsync,
} from 'expo-location';
import { Alert, Linking } from 'react-native';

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
  button: string;
}

export interface DeviceLocation {
  /** Reads the current permission without asking the user. */
  getPermission(): Promise<LocationPermission>;
  requestPermission(): Promise<LocationPermission>;
  /** Reads the device's position, without a timeout. Android may first offer to turn location services on. */
  getCurrentPosition(): Promise<DevicePosition>;
  /** Reports the device's moves, if the user has given permission. Returns a function that stops the reports. */
  watchPosition(onMove: (position: DevicePosition) => void): () => void;
  /** Shows a system alert with a button that opens the app's settings. */
  alertAboutSettings(alert: SettingsAlert): void;
}

/** In metres. */
const SHORTEST_MOVE = 10;

export const deviceLocation: DeviceLocation = {
  getPermission: getForegroundPermissionsAsync,
  requestPermission: requestForegroundPermissionsAsync,
  getCurrentPosition: () =>
    getCurrentPositionAsync({ accuracy: Accuracy.Balanced, mayShowUserSettingsDialog: true }),
  watchPosition: (onMove) => {
    const watch = watchPositionAsync(
      // Following the position is no request of the user: do not offer to turn location services on.
      { accuracy: Accuracy.Balanced, distanceInterval: SHORTEST_MOVE, mayShowUserSettingsDialog: false },
      onMove,
    ).catch(() => undefined);
    return () => void watch.then((subscription) => subscription?.remove());
  },
  alertAboutSettings: ({ title, message, button }) =>
    // Let the user close the alert without its button: on Android, only `cancelable` allows that.
    Alert.alert(title, message, [{ text: button, onPress: () => void Linking.openSettings() }], {
      cancelable: true,
    }),
};
