import { deviceLocation } from '@/platform/location';
import type { Position } from '@/platform/map/types';
import { useEffect, useState } from 'react';

/**
 * Watches the device's position, without requesting the permission. A change of `isAllowed` checks the permission
 * again.
 */
export function useWatchPosition(isAllowed: boolean): Position | null {
  const [position, setPosition] = useState<Position | null>(null);

  useEffect(() => {
    let stop: (() => void) | undefined;
    let isGone = false;
    void deviceLocation.getPermission().then(({ granted }) => {
      if (!granted || isGone) return;
      stop = deviceLocation.watchPosition(({ coords }) => setPosition([coords.longitude, coords.latitude]));
    });
    return () => {
      isGone = true;
      stop?.();
    };
  }, [isAllowed]);

  return position;
}
