import { getBadgeCountAsync, setBadgeCountAsync } from 'expo-notifications';
import { operatingSystem } from './system';

/** Sets the number on the app's icon. On Android, 0 also dismisses all notifications of the app. */
export async function setBadgeCount(count: number): Promise<void> {
  await setBadgeCountAsync(count);
}

/**
 * Returns the number on the app's icon. Undefined on iOS, where the package reads it from another API than the one that
 * sets it.
 */
export async function getBadgeCount(): Promise<number | undefined> {
  return operatingSystem === 'android' ? getBadgeCountAsync() : undefined;
}
