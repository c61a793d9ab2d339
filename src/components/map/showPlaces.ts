import type { MapCameraHandle, Position } from '@/platform/map/types';
import { ANIMATION_DURATION } from './constants';

export const DEFAULT_ZOOM_OF_PLACE = 8;

interface Frame {
  /** The margins around the places: one for all sides, or top, right, bottom and left. */
  padding: number | number[];
  /** The zoom if both places are the same, which have no area to fit. */
  zoomLevel?: number;
}

/** Moves the camera so that both places are visible. */
export function showPlaces(
  camera: MapCameraHandle | null,
  [place, other]: readonly [Position, Position],
  { padding, zoomLevel = DEFAULT_ZOOM_OF_PLACE }: Frame,
): void {
  if (place.some((degrees, index) => degrees !== other[index])) {
    camera?.fitBounds(place, other, padding, ANIMATION_DURATION);
  } else {
    camera?.setCamera({
      centerCoordinate: place,
      zoomLevel,
      animationMode: 'flyTo',
      animationDuration: ANIMATION_DURATION,
    });
  }
}
