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

/** Maps stretch the earth towards its poles. */
function toMapHeight(latitude: number): number {
  return Math.log(Math.tan(Math.PI / 4 + (latitude * Math.PI) / 360));
}
