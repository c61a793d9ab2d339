import type { ShortestPath } from '@/api/records/route';
import type { Waypoint, Waypoints } from '@/queries/useShortestPath';
import { ACCESSIBILITY_NAMES } from '../accessibilityNames';
import { useTheme } from '../theme/useTheme';
import { DEFAULT_LINE_FEATURE, MapImage } from './constants';
import { getCoordinatesFromEncodedGeometry } from './getCoordinatesFromEncodedGeometry';
import { MapboxGL } from './MapboxGL';
import { MapPins } from './MapPins';

/** The pins' image files are three times as large as the pins on the map. */
const PIN_SCALE = 1 / 3;
const PIN_OFFSET = 80;

interface RideOnMap {
  waypoints: Waypoints | null;
  shortestPath?: ShortestPath | null;
}

/** A ride on a map: the line of its path, and above it the pins of pick-up and delivery. */
export function RidePointsAndPath({ waypoints, shortestPath }: RideOnMap) {
  return (
    <>
      <RidePathLine waypoints={waypoints} shortestPath={shortestPath} />
      <PickupDeliveryPoints waypoints={waypoints} />
    </>
  );
}

function RidePathLine({ waypoints, shortestPath }: RideOnMap) {
  const { colors } = useTheme();
  return (
    <MapboxGL.ShapeLayer
      sourceId="focused_ride_directions_source"
      shape={getRidePathLineGeoJson({ waypoints, shortestPath })}
      layer={{
        id: 'focused_ride_directions_layer',
        type: 'line',
        layout: { 'line-cap': 'round', 'line-join': 'round' },
        paint: { 'line-color': colors.focusedRideLine, 'line-width': 6 },
      }}
    />
  );
}

/** The line is empty until the server has answered, and straight if the server knows no path. */
export function getRidePathLineGeoJson({ waypoints, shortestPath }: RideOnMap) {
  if (!shortestPath) return DEFAULT_LINE_FEATURE;
  const coordinates = getCoordinatesFromEncodedGeometry({
    encodedGeometry: shortestPath.geometry,
    defaultCoordinates: waypoints?.map(({ lat, lng }) => [lat, lng]),
  });
  if (!coordinates || coordinates.length < 2) return DEFAULT_LINE_FEATURE;
  return {
    ...DEFAULT_LINE_FEATURE,
    geometry: {
      type: 'LineString' as const,
      coordinates: coordinates.map(([latitude, longitude]) => [longitude, latitude]),
    },
  };
}

const PIN_NAMES: Record<string, string> = {
  [MapImage.PickupPinUp]: ACCESSIBILITY_NAMES.pickupPin,
  [MapImage.PickupPinDown]: ACCESSIBILITY_NAMES.pickupPin,
  [MapImage.DeliveryPinUp]: ACCESSIBILITY_NAMES.deliveryPin,
  [MapImage.DeliveryPinDown]: ACCESSIBILITY_NAMES.deliveryPin,
};

function PickupDeliveryPoints({ waypoints }: Pick<RideOnMap, 'waypoints'>) {
  return (
    <MapPins
      sourceId="pickup_delivery_source"
      shape={getPickupDeliveryPointsGeoJson(waypoints)}
      layer={{
        id: 'pickup_delivery_layer',
        type: 'symbol',
        layout: {
          'icon-image': ['get', 'icon'],
          'icon-size': PIN_SCALE,
          'icon-offset': ['get', 'offset'],
          'icon-allow-overlap': true,
          'icon-ignore-placement': true,
        },
      }}
      describePin={({ properties }) => ({
        name: PIN_NAMES[properties?.icon] ?? '',
        shift: properties?.offset[1] * PIN_SCALE,
      })}
    />
  );
}

/**
 * The northern pin is above its coordinate and the southern one below, so that neither covers the line between them.
 */
export function getPickupDeliveryPointsGeoJson(
  waypoints: Partial<Waypoints> | null,
): GeoJSON.FeatureCollection<GeoJSON.Point> {
  const [pickup, delivery] = waypoints ?? [];
  if (!pickup || !delivery) return { type: 'FeatureCollection', features: [] };
  const above = [0, -PIN_OFFSET];
  const below = [0, PIN_OFFSET];
  const features =
    pickup.lat > delivery.lat
      ? [createPin(pickup, MapImage.PickupPinDown, above), createPin(delivery, MapImage.DeliveryPinUp, below)]
      : [
          createPin(pickup, MapImage.PickupPinUp, below),
          createPin(delivery, MapImage.DeliveryPinDown, above),
        ];
  return { type: 'FeatureCollection', features };
}

function createPin({ lng, lat }: Waypoint, icon: MapImage, offset: number[]): GeoJSON.Feature<GeoJSON.Point> {
  return {
    type: 'Feature',
    geometry: { type: 'Point', coordinates: [lng, lat] },
    properties: { icon, offset },
  };
}
