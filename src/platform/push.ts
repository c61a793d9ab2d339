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

/** Registration for push notifications. */
export interface PushService {
  /** Whether this is a real device: simulators cannot receive push notifications. */
  isPhysicalDevice(): boolean;
  /** "Android", "iOS" */
  getSystemName(): string;
  getDeviceName(): string;
  /** Asks the user unless they have already answered. */
  requestPermission(): Promise<boolean>;
  getToken(projectId: string): Promise<string>;
  /** Creates Android's notification channel, which sets sound, vibration and importance. */
  createChannel(): Promise<void>;
  /** Lets notifications also show while the app is in the foreground. */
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
