import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
  watchPositionAsync,
} from 'expo-location';
import { Alert, Linking } from 'react-native';
import type { DeviceLocation } from './types';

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
