import mapData from '@assets/map/map.json';
import { drawMarketplace } from '../../../scripts/map/buildMapData';
import { DEFAULT_LINE_FEATURE } from './constants';
import { getFromToWaypointsFromRide } from './getFromToWaypointsFromRide';
import { createCircle } from './createCircle';
import { getBoundsOfView, getPointInView } from './getPointInView';
import { getPickupDeliveryPointsGeoJson, getRidePathLineGeoJson } from './RidePointsAndPath';

const PARIS = { lng: 2.35, lat: 48.86 };
const MARSEILLE = { lng: 5.37, lat: 43.3 };

test('a ride has its two places, or none', () => {
  const ride = { from_lng: 2.35, from_lat: 48.86, to_lng: 5.37, to_lat: 43.3 };
  expect(getFromToWaypointsFromRide(ride)).toEqual([PARIS, MARSEILLE]);
  expect(getFromToWaypointsFromRide({ ...ride, to_lng: 0 })).toBeNull();
  expect(getFromToWaypointsFromRide(undefined)).toBeNull();
});

test('the northern pin stands above its place, the southern one hangs below', () => {
  const describe = (pickup: typeof PARIS, delivery: typeof PARIS) =>
    getPickupDeliveryPointsGeoJson([pickup, delivery]).features.map(({ geometry, properties }) => [
      properties?.icon,
      properties?.offset,
      geometry.coordinates,
    ]);
  expect(describe(PARIS, MARSEILLE)).toEqual([
    ['pickup-pin-down', [0, -80], [2.35, 48.86]],
    ['delivery-pin-up', [0, 80], [5.37, 43.3]],
  ]);
  expect(describe(MARSEILLE, PARIS)).toEqual([
    ['pickup-pin-up', [0, 80], [5.37, 43.3]],
    ['delivery-pin-down', [0, -80], [2.35, 48.86]],
  ]);
  expect(describe(PARIS, { ...PARIS, lng: 3 }).map(([icon]) => icon)).toEqual([
    'pickup-pin-up',
    'delivery-pin-down',
  ]);
});

test('the way is the one that the server knows, a straight one, or none', () => {
  const waypoints: [typeof PARIS, typeof PARIS] = [PARIS, MARSEILLE];
  const draw = (geometry: string) =>
    getRidePathLineGeoJson({ waypoints, shortestPath: { geometry } }).geometry.coordinates;
  expect(draw('_p~iF~ps|U_ulLnnqC_mqNvxq`@')).toEqual([
    [-120.2, 38.5],
    [-120.95, 40.7],
    [-126.453, 43.252],
  ]);
  expect(draw('')).toEqual([
    [2.35, 48.86],
    [5.37, 43.3],
  ]);
  expect(draw('_p~iF~ps|U')).toEqual(DEFAULT_LINE_FEATURE.geometry.coordinates);
  expect(getRidePathLineGeoJson({ waypoints, shortestPath: null })).toBe(DEFAULT_LINE_FEATURE);
});

test('a place is found in a view', () => {
  const size = { width: 400, height: 800 };
  const find = (longitude: number, latitude: number) =>
    getPointInView(
      [longitude, latitude],
      [
        [10, 60],
        [0, 40],
      ],
      size,
    );
  expect(find(0, 60)).toEqual({ x: 0, y: 0 });
  expect(find(10, 40)).toEqual({ x: 400, y: 800 });
  // Half-way up lies further north than half the degrees.
  expect(find(5, 50).y).toBeCloseTo(442, 0);
});

test('the map shows the towns and roads of the marketplace in development', () => {
  // After a change of them: npx tsx scripts/map/writeMapData.ts
  expect(mapData.features).toEqual(expect.arrayContaining(drawMarketplace()));
});

test('the bounds of a view place its middle in the middle, and are as wide as the zoom says', () => {
  const view = { width: 512, height: 900 };
  const bounds = getBoundsOfView([2.35, 48.86], 1, view);
  const { x, y } = getPointInView([2.35, 48.86], bounds, view);
  expect([x, y]).toEqual([expect.closeTo(256), expect.closeTo(450)]);
  expect(bounds[0][0] - bounds[1][0]).toBeCloseTo(180);
});

test('a circle is closed and as far from its centre everywhere', () => {
  const [ring = []] = createCircle([0, 60], 111.195).geometry.coordinates;
  expect(ring).toHaveLength(65);
  expect(ring[0]).toEqual(ring.at(-1));
  expect(ring[0]?.[1]).toBeCloseTo(61, 3);
  expect(ring[32]?.[1]).toBeCloseTo(59, 3);
  expect(Math.abs(ring[16]?.[0] ?? 0)).toBeCloseTo(2, 1);
});
