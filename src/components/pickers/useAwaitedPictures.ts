import { ErrorMonitoring } from '@/core/errorMonitoring';
import { storage } from '@/core/storage';
import { dropAllPickedFiles, findCameraPhoto } from '@/platform/picked-files';
import type { PickedImage } from '@/platform/picked-images';
import { useCurrentUserId } from '@/session/useCurrentUser';
import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

/** Under this key, the app stores for which field the camera is open, and since when. */
const STORAGE_KEY = 'field-awaiting-pictures';

/** Call this once a picker has closed, and before opening a picker whose photos cannot be recovered. */
export const awaitNoPictures = () => storage.delete(STORAGE_KEY);

/**
 * Deletes the picked files of earlier runs of the app, which no form refers to any more: drafts have copies of their
 * own. Leaves a photo that a field still awaits.
 */
export function dropOldPickedFiles(): void {
  if (storage.getString(STORAGE_KEY)) return;
  try {
    dropAllPickedFiles();
  } catch (error) {
    ErrorMonitoring.exception(error);
  }
}

/**
 * Recovers a photo after a restart: Android may end the app while the camera is open. This hook looks for the photo as
 * soon as the field that opened the camera is mounted again. Call the returned function before opening the camera.
 */
export function useAwaitedPictures(
  fieldName: string,
  take: (picture: PickedImage) => Promise<void>,
): () => void {
  // Fields have the same names in all rides, so the key needs the ride too.
  const { rideType, rideId } = (use(NavigationRouteContext)?.params ?? {}) as Record<string, unknown>;
  const field = [useCurrentUserId(), rideType, rideId, fieldName].join(' ');
  const takeAwaited = useEffectEvent(async () => {
    const [since, awaitingField] = storage.getString(STORAGE_KEY)?.split('|') ?? [];
    if (awaitingField !== field) return;
    awaitNoPictures();
    const uri = findCameraPhoto(Number(since));
    if (uri) await take({ uri, width: 0, height: 0 });
  });
  useEffect(() => void takeAwaited().catch(ErrorMonitoring.exception), []);
  return () => storage.set(STORAGE_KEY, `${Date.now()}|${field}`);
}
