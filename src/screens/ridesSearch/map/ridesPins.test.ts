import type { Ride } from '@/api/records/ride';
import { getTheme } from '@/components/theme/theme';
import { getQueryRouteBufferPolygonGeoJson } from './queryRouteGeoJson';
import { getRidesSinglePointsGeoJson } from './ridesPins';

test('the pin of the first ride is on top, and rides that lack a place have no pin', () => {
  const ride = { from_lng: 2, from_lat: 48, to_lng: 5, to_lat: 43, rider_price: 4550 };
  const rides = [
    { ...ride, id: 1 },
    { ...ride, id: 2, to_lat: 0 },
    { ...ride, id: 3, rider_price: 4500 },
  ];
  const { features } = getRidesSinglePointsGeoJson({
    rides: rides as Ride[],
    seenRides: { 8: { 3: 5 } },
    userId: 8,
    theme: getTheme(false),
  });
  expect(features.map(({ properties }) => properties)).toEqual([
    expect.objectContaining({ rideId: 3, index: 0, icon: 'seen-ride-pin', formattedRiderPrice: '45€' }),
    expect.objectContaining({ rideId: 1, index: 2, icon: 'ride-pin', formattedRiderPrice: '45.50€' }),
  ]);
});

test('only trips have a corridor, which is a closed polygon with longitudes first', () => {
  const encodedGeometry = '_p~iF~ps|U_ulLnnqC_mqNvxq`@';
  const { coordinates } = getQueryRouteBufferPolygonGeoJson({
    locationType: 'onRoute',
    encodedGeometry,
  }).geometry;
  expect(coordinates).toEqual([
    [
      [-120.2, 38.5],
      [-120.95, 40.7],
      [-126.453, 43.252],
      [-120.2, 38.5],
    ],
  ]);
  const around = getQueryRouteBufferPolygonGeoJson({ locationType: 'aroundLocation', encodedGeometry });
  expect(around.geometry.coordinates).toEqual([]);
});
