import { deviceLocation } from '@/platform/location';
import type { Position } from '@/platform/map/types';
import { useEffect, useState } from 'react';

/** Where the device is, as long as the user lets the app know. Asks nobody; `isAllowed` tells of a new permission. */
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
