interface Point {
  x: number;
  y: number;
}

interface Pinch {
  scale: number;
  center: Point;
  focalPoint: Point;
}

const MIN_SCALE = 1;
const MAX_SCALE = 4;

export const RESTING_TRANSFORM = { scale: 1, x: 0, y: 0 };

/** Scales the image around the point where the pinch began, so that this point stays under the fingers. */
export function getPinchTransform({ scale, center, focalPoint }: Pinch) {
  'worklet';
  const allowedScale = Math.min(Math.max(scale, MIN_SCALE), MAX_SCALE);
  return {
    scale: allowedScale,
    x: (center.x - focalPoint.x) * (allowedScale - 1),
    y: (center.y - focalPoint.y) * (allowedScale - 1),
  };
}
