import { getBadgeCountAsync, setBadgeCountAsync } from 'expo-notifications';

/** The number on the app's icon. With a 0, Android takes away all notifications that the app has shown. */
export async function setBadgeCount(count: number): Promise<void> {
  await setBadgeCountAsync(count);
}

export async function getBadgeCount(): Promise<number | undefined> {
  return getBadgeCountAsync();
}
