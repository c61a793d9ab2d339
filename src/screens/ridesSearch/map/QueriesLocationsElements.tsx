import { DEFAULT_LINE_FEATURE } from '@/components/map/constants';
import { createCircle } from '@/components/map/createCircle';
import { getCoordinatesFromEncodedGeometry } from '@/components/map/getCoordinatesFromEncodedGeometry';
import { MapboxGL } from '@/components/map/MapboxGL';
import { useTheme } from '@/components/theme/useTheme';
import type { Position } from '@/platform/map/types';
import { useRidesSearchDataContext } from '../results/RidesSearchDataContext';
import { useRidesSearchStore } from '../store/useRidesSearchStore';
import {
  getQueryRouteBufferPolygonGeoJson,
  getQueryRoutePointsGeoJson,
  toPointFeature,
} from './queryRouteGeoJson';

const NOWHERE: Position = [0, 0];

/** Draws the searched area: a circle around a place, or a trip with its corridor. */
export function QueriesLocationsElements() {
  return (
    <>
      <AroundLocationRadius />
      <QueryRouteLine />
      <QueryRouteBuffer />
    </>
  );
}

function AroundLocationRadius() {
  const { colors } = useTheme();
  const { locationType, fromLocation, aroundLocationRadius } = useMainQueries();
  const centre = fromLocation?.geometry.coordinates;
  return (
    <>
      <MapboxGL.ShapeLayer
        sourceId="around_location_fill_source"
        shape={createCircle(centre ?? NOWHERE, (centre && aroundLocationRadius) || 0)}
        layer={{
          id: 'around_location_fill_layer',
          type: 'fill',
          paint: {
            'fill-color': colors.queryRadiusBackground,
            'fill-opacity': locationType === 'aroundLocation' ? 0.1 : 0,
          },
        }}
      />
      <MapboxGL.ShapeLayer
        sourceId="around_location_point_source"
        shape={{ type: 'FeatureCollection', features: centre ? [toPointFeature(centre)] : [] }}
        aboveLayerId="around_location_fill_layer"
        layer={{
          id: 'around_location_center_point_layer',
          type: 'circle',
          paint: {
            'circle-radius': 3,
            'circle-color': colors.queryRouteCircleBackground,
            'circle-stroke-color': colors.queryRouteCircleBorder,
            'circle-stroke-width': 2,
          },
        }}
      />
    </>
  );
}

function QueryRouteLine() {
  const { colors } = useTheme();
  const { locationType, fromLocation, toLocation } = useMainQueries();
  const { routeGeometry } = useRidesSearchDataContext();
  const [from, to] = [fromLocation?.geometry.coordinates, toLocation?.geometry.coordinates];
  const coordinates = getCoordinatesFromEncodedGeometry({
    encodedGeometry: routeGeometry,
    defaultCoordinates: from && to && [from, to].map(([longitude, latitude]) => [latitude, longitude]),
  });
  return (
    <MapboxGL.ShapeLayer
      sourceId="query_route_line_source"
      shape={
        locationType === 'onRoute' && coordinates && coordinates.length >= 2
          ? {
              ...DEFAULT_LINE_FEATURE,
              geometry: {
                type: 'LineString',
                coordinates: coordinates.map(([latitude, longitude]) => [longitude, latitude]),
              },
            }
          : DEFAULT_LINE_FEATURE
      }
      layer={{
        id: 'query_route_line_layer',
        type: 'line',
        paint: { 'line-color': colors.queryRouteLine, 'line-width': 4, 'line-dasharray': [1, 1] },
      }}
    />
  );
}

function QueryRouteBuffer() {
  const { colors } = useTheme();
  const { locationType } = useMainQueries();
  const { bufferGeometry } = useRidesSearchDataContext();
  return (
    <MapboxGL.ShapeLayer
      sourceId="query_route_buffer_source"
      shape={getQueryRouteBufferPolygonGeoJson({ locationType, encodedGeometry: bufferGeometry })}
      layer={{
        id: 'query_route_buffer_layer',
        type: 'fill',
        paint: { 'fill-color': colors.queryRouteBuffer, 'fill-opacity': 0.15 },
      }}
    />
  );
}

/** Draws the ends of the searched trip above the path of the focused ride, so it must mount after that path. */
export function QueryRoutePoints() {
  const { colors } = useTheme();
  return (
    <MapboxGL.ShapeLayer
      sourceId="query_route_points_source"
      shape={getQueryRoutePointsGeoJson(useMainQueries())}
      aboveLayerId="focused_ride_directions_layer"
      layer={{
        id: 'query_route_points_layer',
        type: 'circle',
        paint: {
          'circle-radius': 4,
          'circle-color': colors.queryRouteCircleBackground,
          'circle-stroke-color': colors.queryRouteCircleBorder,
          'circle-stroke-width': 2,
        },
      }}
    />
  );
}

function useMainQueries() {
  return useRidesSearchStore(({ mainQueries }) => ({
    locationType: mainQueries?.locationType,
    fromLocation: mainQueries?.fromLocation,
    toLocation: mainQueries?.toLocation,
    aroundLocationRadius: mainQueries?.aroundLocationRadius,
  }));
}
