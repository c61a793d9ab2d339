import type { Bounds, Position } from '@/platform/map/types';

/**
 * Converts a coordinate to a point in a view that shows these bounds. North is at the top, as on all maps of the app.
 */
export function getPointInView(
  [longitude, latitude]: Position,
  [[east, north], [west, south]]: Bounds,
  { width, height }: { width: number; height: number },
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
  { width, height }: { width: number; height: number },
): Bounds {
  // Points per radian of longitude. At zoom level 0, the whole world is 512 points wide.
  const scale = (512 * 2 ** zoomLevel) / (2 * Math.PI);
  const [halfWidth, halfHeight] = [((width / 2 / scale) * 180) / Math.PI, height / 2 / scale];
  const middle = toMapHeight(latitude);
  return [
    [longitude + halfWidth, toLatitude(middle + halfHeight)],
    [longitude - halfWidth, toLatitude(middle - halfHeight)],
  ];
}

/** The Mercator projection of a latitude, which stretches the map towards the poles. */
function toMapHeight(latitude: number): number {
  return Math.log(Math.tan(Math.PI / 4 + (latitude * Math.PI) / 360));
}

function toLatitude(mapHeight: number): number {
  return ((Math.atan(Math.exp(mapHeight)) - Math.PI / 4) * 360) / Math.PI;
}
