import {
  AndroidImportance,
  getExpoPushTokenAsync,
  getPermissionsAsync,
  requestPermissionsAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';
import { getDeviceNameSync, getSystemName, isEmulatorSync } from 'react-native-device-info';
import { operatingSystem } from './system';
import { endInTime } from './endInTime';

/** What a phone offers for notifications that the server sends. */
export interface PushService {
  /** Simulators get none. */
  isPhysicalDevice(): boolean;
  /** "Android", "iOS" */
  getSystemName(): string;
  getDeviceName(): string;
  /** Asks the user only when they have not answered before. */
  requestPermission(): Promise<boolean>;
  getToken(projectId: string): Promise<string>;
  /** Says how notifications sound and look where the system wants to know. */
  createChannel(): Promise<void>;
  /** Shows notifications also while the app is in front. */
  showInForeground(): void;
}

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
