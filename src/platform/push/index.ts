import {
  AndroidImportance,
  getExpoPushTokenAsync,
  getPermissionsAsync,
  requestPermissionsAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';
import { getDeviceNameSync, getSystemName, isEmulatorSync } from 'react-native-device-info';
import { operatingSystem } from '../system';
import { endInTime } from '../waiting-time/endInTime';
import type { PushService } from './types';

export const pushService: PushService = {
  isPhysicalDevice: () => !isEmulatorSync(),
  getSystemName,
  getDeviceName: () => getDeviceNameSync(),

  async requestPermission() {
    const { granted } = await getPermissionsAsync();
    return granted || (await requestPermissionsAsync()).granted;
  },

  async getToken(projectId) {
    return (await endInTime(() => getExpoPushTokenAsync({ projectId }))).data;
  },

  async createChannel() {
    if (operatingSystem !== 'android') return;
    await setNotificationChannelAsync('default', {
      name: 'default',
      importance: AndroidImportance.MAX,
      vibrationPattern: [0, 250, 250, 250],
      lightColor: '#FF231F7C',
    });
  },

  showInForeground() {
    setNotificationHandler({
      handleNotification: async () => ({
        shouldShowBanner: true,
        shouldShowList: true,
        shouldPlaySound: true,
        shouldSetBadge: true,
      }),
    });
  },
};
