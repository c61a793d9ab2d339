import type { Position } from '@/platform/map/types';

const EARTH_RADIUS = 6371.0088;
const STEPS = 64;
const toRadians = (degrees: number) => (degrees * Math.PI) / 180;
const toDegrees = (radians: number) => (radians * 180) / Math.PI;

/** A circle around a coordinate as a polygon. The radius is in kilometres. */
export function createCircle(
  [longitude, latitude]: Position,
  radius: number,
): GeoJSON.Feature<GeoJSON.Polygon> {
  const angle = radius / EARTH_RADIUS;
  const [sine, cosine] = [Math.sin(toRadians(latitude)), Math.cos(toRadians(latitude))];

  const ring = Array.from({ length: STEPS }, (_, step) => {
    const bearing = (-2 * Math.PI * step) / STEPS;
    const sineThere = sine * Math.cos(angle) + cosine * Math.sin(angle) * Math.cos(bearing);
    const turn = Math.atan2(Math.sin(bearing) * Math.sin(angle) * cosine, Math.cos(angle) - sine * sineThere);
    return [longitude + toDegrees(turn), toDegrees(Math.asin(sineThere))];
  });
  const coordinates = [[...ring, ...ring.slice(0, 1)]];
  return { type: 'Feature', geometry: { type: 'Polygon', coordinates }, properties: {} };
}
