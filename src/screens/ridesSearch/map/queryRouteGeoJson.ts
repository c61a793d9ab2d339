import { getCoordinatesFromEncodedGeometry } from '@/components/map/getCoordinatesFromEncodedGeometry';
import type { Position } from '@/platform/map/types';
import type { MainQueries } from '@/queries/ridesSearch/criteria/locations';

/** Returns the searched corridor. A polygon needs at least three corners, and its last point must equal the first. */
export function getQueryRouteBufferPolygonGeoJson({
  locationType,
  encodedGeometry,
}: Partial<Pick<MainQueries, 'locationType'>> & {
  encodedGeometry?: string;
}): GeoJSON.Feature<GeoJSON.Polygon> {
  const isShown = locationType === 'onRoute' && encodedGeometry;
  const corners = isShown ? (getCoordinatesFromEncodedGeometry({ encodedGeometry }) ?? []) : [];
  const ring = corners.map(([latitude, longitude]) => [longitude, latitude]);
  const [first] = ring;
  const last = ring.at(-1);
  if (first && last && (first[0] !== last[0] || first[1] !== last[1])) ring.push(first);
  return {
    type: 'Feature',
    geometry: { type: 'Polygon', coordinates: ring.length >= 4 ? [ring] : [] },
    properties: {},
  };
}

export function getQueryRoutePointsGeoJson({
  locationType,
  fromLocation,
  toLocation,
}: Partial<MainQueries>): GeoJSON.FeatureCollection<GeoJSON.Point> {
  const ends = locationType === 'onRoute' ? [fromLocation, toLocation] : [];
  return {
    type: 'FeatureCollection',
    features: ends.flatMap((place) => (place ? [toPointFeature(place.geometry.coordinates)] : [])),
  };
}

export function toPointFeature(coordinates: Position): GeoJSON.Feature<GeoJSON.Point> {
  return { type: 'Feature', geometry: { type: 'Point', coordinates }, properties: {} };
}
