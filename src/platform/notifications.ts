import { getBadgeCountAsync, setBadgeCountAsync } from 'expo-notifications';
import { operatingSystem } from './system';

/** The number on the app's icon. With a 0, Android takes away all notifications that the app has shown. */
export async function setBadgeCount(count: number): Promise<void> {
  await setBadgeCountAsync(count);
}

/** As far as the system can be relied on: iPhones have two ways to set it, and tell of one. */
export async function getBadgeCount(): Promise<number | undefined> {
  return operatingSystem === 'android' ? getBadgeCountAsync() : undefined;
}
