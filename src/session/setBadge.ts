import { ErrorMonitoring } from '@/core/errorMonitoring';
import { setBadgeCount } from '@/platform/notifications';

/** Sets the number on the app's icon. */
export async function setBadge(count: number): Promise<void> {
  try {
    await setBadgeCount(count);
  } catch (error) {
    ErrorMonitoring.exception(error);
  }
}
