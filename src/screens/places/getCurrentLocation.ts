import type { ToastOperations } from '@/components/toast/types';
import type { WithTranslation } from '@/i18n/types';
import { deviceLocation, type DevicePosition } from '@/platform/location';
import { waitingTime } from '@/platform/waiting-time';

export const GET_CURRENT_LOCATION_MAX_TIMEOUT = 10_000;

interface CurrentLocationArguments extends WithTranslation<'commons'>, Pick<ToastOperations, 'showToast'> {
  /** Whether to offer the system settings when the permission is permanently denied. */
  goToSettings?: boolean;
}

/** Returns the device's position. If there is none, the user has seen the reason or has just denied the permission. */
export async function getCurrentLocation({
  goToSettings = true,
  t,
  showToast,
}: CurrentLocationArguments): Promise<DevicePosition | undefined> {
  try {
    const { granted, canAskAgain } = await deviceLocation.getPermission();
    if (!granted && canAskAgain) {
      if (!(await deviceLocation.requestPermission()).granted) return undefined;
    } else if (!granted && goToSettings) {
      deviceLocation.alertAboutSettings({
        title: t('currentLocation.requestPermissionAlert.title'),
        message: t('currentLocation.requestPermissionAlert.message'),
        button: t('currentLocation.requestPermissionAlert.button'),
        cancel: t('cancel'),
      });
      return undefined;
    }

    // Wait for the user's answer first: the time limit is for reading the position only.
    await deviceLocation.turnOn();
    const position = await readPosition();
    if (position) return position;
  } catch {
    // Ignore the error itself: the toast below says what the user can do.
  }
  showToast({
    type: 'error',
    title: t('currentLocation.couldNotFindLocationToast.title'),
    subTitle: t('currentLocation.couldNotFindLocationToast.subTitle'),
  });
  return undefined;
}

async function readPosition(): Promise<DevicePosition | undefined> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const giveUp = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), waitingTime(GET_CURRENT_LOCATION_MAX_TIMEOUT));
  });
  try {
    return await Promise.race([deviceLocation.getCurrentPosition(), giveUp]);
  } finally {
    clearTimeout(timer);
  }
}
