import type { GeocodedFeature } from '@/api/records/geocodedFeature';
import type { Route } from '@/api/records/route';

type RouteWaypoint = Route['waypoints'][number];

/** A saved route knows the names and positions of its places, nothing of their surroundings. */
export function transformRouteWaypointToLocationField({
  id,
  title,
  lat,
  lng,
}: RouteWaypoint): GeocodedFeature {
  return {
    id: String(id),
    type: 'Feature',
    place_type: ['place'],
    relevance: 1,
    properties: { mapbox_id: String(id), wikidata: '' },
    text: title,
    place_name: title,
    bbox: [0, 0, 0, 0],
    center: [lng, lat],
    context: [],
    geometry: { type: 'Point', coordinates: [lng, lat] },
  };
}
