import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { Alert, Linking } from 'react-native';
import type { DeviceLocation } from './types';

export const deviceLocation: DeviceLocation = {
  getPermission: getForegroundPermissionsAsync,
  requestPermission: requestForegroundPermissionsAsync,
  getCurrentPosition: () =>
    getCurrentPositionAsync({ accuracy: Accuracy.Balanced, mayShowUserSettingsDialog: true }),
  alertAboutSettings: ({ title, message, button }) =>
    Alert.alert(title, message, [{ text: button, onPress: () => void Linking.openSettings() }]),
};
