import type { Bounds, Position } from './types';

interface Size {
  width: number;
  height: number;
}

/** Points per radian of longitude at zoom level 0, where the whole world is 512 points wide. */
const WORLD_SCALE = 512 / (2 * Math.PI);

const MAX_ZOOM = 18;

const toDegrees = (radians: number) => (radians * 180) / Math.PI;
const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

/**
 * Converts a coordinate to a point in a view that shows these bounds. North is at the top, as on all maps of the app.
 */
export function getPointInView(
  [longitude, latitude]: Position,
  [[east, north], [west, south]]: Bounds,
  { width, height }: Size,
): { x: number; y: number } {
  const top = toMapHeight(north);
  return {
    x: ((longitude - west) / (east - west)) * width,
    y: ((top - toMapHeight(latitude)) / (top - toMapHeight(south))) * height,
  };
}

/** The bounds that a view of this size shows around its centre at a zoom level. */
export function getBoundsOfView(
  [longitude, latitude]: Position,
  zoomLevel: number,
  { width, height }: Size,
): Bounds {
  const scale = WORLD_SCALE * 2 ** zoomLevel;
  const [halfWidth, halfHeight] = [toDegrees(width / 2 / scale), height / 2 / scale];
  const middle = toMapHeight(latitude);
  return [
    [longitude + halfWidth, toLatitude(middle + halfHeight)],
    [longitude - halfWidth, toLatitude(middle - halfHeight)],
  ];
}

/** Finds the camera position that shows the area between two corners inside the padding of a view. */
export function fitArea(
  [longitude, latitude]: Position,
  [otherLongitude, otherLatitude]: Position,
  { width, height }: Size,
  padding: number | number[],
): { centerCoordinate: Position; zoomLevel: number } {
  const [top = 0, right = top, bottom = top, left = right] = [padding].flat();
  const [mapHeight, otherMapHeight] = [toMapHeight(latitude), toMapHeight(otherLatitude)];
  // Leave some space for the area, even if the padding takes all of a small view.
  const scale = Math.min(
    Math.max(width - left - right, width / 4) / toRadians(Math.abs(longitude - otherLongitude)),
    Math.max(height - top - bottom, height / 4) / Math.abs(mapHeight - otherMapHeight),
    WORLD_SCALE * 2 ** MAX_ZOOM,
  );
  return {
    centerCoordinate: [
      (longitude + otherLongitude) / 2 + toDegrees((right - left) / 2 / scale),
      toLatitude((mapHeight + otherMapHeight) / 2 - (bottom - top) / 2 / scale),
    ],
    zoomLevel: Math.log2(scale / WORLD_SCALE),
  };
}

/** The Mercator projection of a latitude, which stretches the map towards the poles. */
function toMapHeight(latitude: number): number {
  return Math.log(Math.tan(Math.PI / 4 + (latitude * Math.PI) / 360));
}

function toLatitude(mapHeight: number): number {
  return ((Math.atan(Math.exp(mapHeight)) - Math.PI / 4) * 360) / Math.PI;
}
