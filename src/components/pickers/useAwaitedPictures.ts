import { ErrorMonitoring } from '@/core/errorMonitoring';
import { storage } from '@/core/storage';
import type { PickedImage } from '@/platform/picked-images';
import { useCurrentUserId } from '@/session/useCurrentUser';
import { NavigationRouteContext } from '@react-navigation/native';
import { getPendingResultAsync } from 'expo-image-picker';
import { use, useEffect, useEffectEvent } from 'react';

/** The field for which the last picture was to be taken or chosen. */
const STORAGE_KEY = 'field-awaiting-pictures';

/** For pictures that no field gets late: what was awaited before is not among them. */
export const awaitNoPictures = () => storage.delete(STORAGE_KEY);

/**
 * Android may end the app to make room for the camera that it has opened, and then hands over the photo only when asked:
 * here, for the field that was waiting, once its user is back there. Returns what says that the field waits.
 */
export function useAwaitedPictures(fieldName: string, take: (picture: PickedImage) => void): () => void {
  // All rides have fields of the same name.
  const { rideType, rideId } = (use(NavigationRouteContext)?.params ?? {}) as Record<string, unknown>;
  const field = [useCurrentUserId(), rideType, rideId, fieldName].join(' ');
  const takeAwaited = useEffectEvent(async () => {
    if (storage.getString(STORAGE_KEY) !== field) return;
    storage.delete(STORAGE_KEY);
    const result = await getPendingResultAsync();
    if (result && 'assets' in result) result.assets?.forEach((picture) => take(picture));
  });
  useEffect(() => void takeAwaited().catch(ErrorMonitoring.exception), []);
  return () => storage.set(STORAGE_KEY, field);
}
