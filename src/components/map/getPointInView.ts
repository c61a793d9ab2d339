import type { Bounds, Position } from '@/platform/map/types';

/** Where a place lies in a view that shows the bounds, north up, as all maps of the app do. */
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

/** The part of the earth that a view of this size shows at a zoom. */
export function getBoundsOfView(
  [longitude, latitude]: Position,
  zoomLevel: number,
  { width, height }: { width: number; height: number },
): Bounds {
  // Points per radian of longitude; zoom counts tiles of 512 points.
  const scale = (512 * 2 ** zoomLevel) / (2 * Math.PI);
  const [halfWidth, halfHeight] = [((width / 2 / scale) * 180) / Math.PI, height / 2 / scale];
  const middle = toMapHeight(latitude);
  return [
    [longitude + halfWidth, toLatitude(middle + halfHeight)],
    [longitude - halfWidth, toLatitude(middle - halfHeight)],
  ];
}

/** Maps stretch the earth towards its poles. */
function toMapHeight(latitude: number): number {
  return Math.log(Math.tan(Math.PI / 4 + (latitude * Math.PI) / 360));
}

function toLatitude(mapHeight: number): number {
  return ((Math.atan(Math.exp(mapHeight)) - Math.PI / 4) * 360) / Math.PI;
}
