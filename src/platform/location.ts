import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
  watchPositionAsync,
} from 'expo-location';
import { Alert, Linking } from 'react-native';

/** Degrees; the time stamp is in milliseconds since the epoch. */
export interface DevicePosition {
  coords: { latitude: number; longitude: number };
  timestamp: number;
}

export interface LocationPermission {
  granted: boolean;
  /** False once the user has refused for good: only the system's settings can change that. */
  canAskAgain: boolean;
}

export interface SettingsAlert {
  title: string;
  message: string;
  button: string;
}

export interface DeviceLocation {
  /** Does not ask the user. */
  getPermission(): Promise<LocationPermission>;
  requestPermission(): Promise<LocationPermission>;
  /** Takes as long as the device needs; it may first offer to turn location services on. */
  getCurrentPosition(): Promise<DevicePosition>;
  /** Tells where the device is whenever it has moved, once the user has agreed. Returns what ends it. */
  watchPosition(onMove: (position: DevicePosition) => void): () => void;
  /** Tells the user in a system alert whose button leads to the app's page in the settings. */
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
      // Whoever has turned location services off did not ask for this.
      { accuracy: Accuracy.Balanced, distanceInterval: SHORTEST_MOVE, mayShowUserSettingsDialog: false },
      onMove,
    ).catch(() => undefined);
    return () => void watch.then((subscription) => subscription?.remove());
  },
  alertAboutSettings: ({ title, message, button }) =>
    // Android lets nobody past an alert otherwise but through its button.
    Alert.alert(title, message, [{ text: button, onPress: () => void Linking.openSettings() }], {
      cancelable: true,
    }),
};
