import mapData from '@assets/map/map.json';
import { drawMarketplace } from '../../../scripts/map/buildMapData';
import { DEFAULT_LINE_FEATURE } from './constants';
import { getFromToWaypointsFromRide } from './getFromToWaypointsFromRide';
import { createCircle } from './createCircle';
import { getPickupDeliveryPointsGeoJson, getRidePathLineGeoJson } from './RidePointsAndPath';
import { showPlaces } from './showPlaces';

const PARIS = { lng: 2.35, lat: 48.86 };
const MARSEILLE = { lng: 5.37, lat: 43.3 };

test('a ride has two waypoints, or none if a coordinate is missing', () => {
  const ride = { from_lng: 2.35, from_lat: 48.86, to_lng: 5.37, to_lat: 43.3 };
  expect(getFromToWaypointsFromRide(ride)).toEqual([PARIS, MARSEILLE]);
  expect(getFromToWaypointsFromRide({ ...ride, to_lng: 0 })).toBeNull();
  expect(getFromToWaypointsFromRide(undefined)).toBeNull();
});

test('the northern pin is above its coordinate, the southern one below', () => {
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

test("a ride's line follows the server's path; it is straight without a path, and empty without an answer", () => {
  const waypoints: [typeof PARIS, typeof PARIS] = [PARIS, MARSEILLE];
  const getLine = (geometry: string) =>
    getRidePathLineGeoJson({ waypoints, shortestPath: { geometry } }).geometry.coordinates;
  expect(getLine('_p~iF~ps|U_ulLnnqC_mqNvxq`@')).toEqual([
    [-120.2, 38.5],
    [-120.95, 40.7],
    [-126.453, 43.252],
  ]);
  expect(getLine('')).toEqual([
    [2.35, 48.86],
    [5.37, 43.3],
  ]);
  expect(getLine('_p~iF~ps|U')).toEqual(DEFAULT_LINE_FEATURE.geometry.coordinates);
  expect(getRidePathLineGeoJson({ waypoints, shortestPath: null })).toBe(DEFAULT_LINE_FEATURE);
});

test('the map data contains all towns and roads of the sandbox', () => {
  // After a change of the sandbox's towns or roads, run: npx tsx scripts/map/writeMapData.ts
  expect(mapData.features).toEqual(expect.arrayContaining(drawMarketplace()));
});

test('a circle is a closed line whose points all have the same distance from the centre', () => {
  const [ring = []] = createCircle([0, 60], 111.195).geometry.coordinates;
  expect(ring).toHaveLength(65);
  expect(ring[0]).toEqual(ring.at(-1));
  expect(ring[0]?.[1]).toBeCloseTo(61, 3);
  expect(ring[32]?.[1]).toBeCloseTo(59, 3);
  expect(Math.abs(ring[16]?.[0] ?? 0)).toBeCloseTo(2, 1);
});

test('two equal places show their surroundings, for they have no area to fit', () => {
  const camera = { fitBounds: jest.fn(), setCamera: jest.fn() };
  showPlaces(
    camera,
    [
      [2, 48],
      [5, 48],
    ],
    { padding: 86 },
  );
  showPlaces(
    camera,
    [
      [2, 48],
      [2, 48],
    ],
    { padding: 86 },
  );
  expect(camera.fitBounds.mock.calls).toEqual([[[2, 48], [5, 48], 86, 1000]]);
  expect(camera.setCamera.mock.calls).toEqual([
    [expect.objectContaining({ centerCoordinate: [2, 48], zoomLevel: 8 })],
  ]);
});
