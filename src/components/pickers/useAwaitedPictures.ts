import { ErrorMonitoring } from '@/core/errorMonitoring';
import { storage } from '@/core/storage';
import type { PickedImage } from '@/platform/picked-images';
import { useCurrentUserId } from '@/session/useCurrentUser';
import { NavigationRouteContext } from '@react-navigation/native';
import { getPendingResultAsync } from 'expo-image-picker';
import { use, useEffect, useEffectEvent } from 'react';

/** Under this key, the app stores the field for which a camera or picker was opened last. */
const STORAGE_KEY = 'field-awaiting-pictures';

/**
 * Call this before opening a picker whose photos cannot be recovered: it keeps them out of the field that was waiting
 * before.
 */
export const awaitNoPictures = () => storage.delete(STORAGE_KEY);

/**
 * Recovers photos after a restart. Android may end the app while the camera is open, and returns the photo only when
 * asked after the next start. This hook asks as soon as the field that opened the camera is mounted again. Call the
 * returned function before opening the camera.
 */
export function useAwaitedPictures(fieldName: string, take: (picture: PickedImage) => void): () => void {
  // Fields have the same names in all rides, so the key needs the ride too.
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
