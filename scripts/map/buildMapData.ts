import type { Feature, FeatureCollection, Geometry } from 'geojson';
import { merge, mesh } from 'topojson-client';
import type { GeometryCollection, MultiPolygon, Polygon, Topology } from 'topojson-specification';
import countries from 'world-atlas/countries-10m.json';
import { movePoint, type Point } from '../../sandbox/geo/distances';
import { type Road, ROADS, TOWN_STREETS } from '../../sandbox/geo/roads';
import { ROAD_STOPS } from '../../sandbox/tables/roads';
import { TOWNS } from '../../sandbox/tables/towns';
import { round, simplify, smooth } from './shapes';
import { type Coordinate, lakes, rivers, woods } from './nature';

const FRANCE_ID = '250';
const FRANCE_CENTRE: Coordinate = [2.5, 46.8];
/** The tolerance for simplifying coasts far from France, in degrees. */
const MAX_TOLERANCE = 0.5;
/** The radius of a town's area on the map, in kilometres like all lengths below. */
const TOWN_RADIUS = 2.9;
const STOP_RADIUS = 1.6;
const RING_STREETS = [0.8, 1.6];
const CORNERS = 18;
const LARGE_TOWNS = 12;

const NAMES: [kind: 'country' | 'sea', name: string, ...place: Coordinate][] = [
  ['country', 'Espagne', -3.7, 40.6],
  ['country', 'Italie', 10.6, 44.1],
  ['country', 'Suisse', 8.6, 46.9],
  ['country', 'Allemagne', 10.2, 50.6],
  ['country', 'Belgique', 5.1, 50.95],
  ['country', 'Pays-Bas', 5.6, 52.3],
  ['country', 'Royaume-Uni', -1.4, 52.4],
  ['country', 'Irlande', -7.9, 53.2],
  ['country', 'Portugal', -8.1, 39.6],
  ['country', 'Autriche', 13.4, 47.4],
  ['sea', 'Manche', -2.2, 49.95],
  ['sea', 'Océan Atlantique', -6.4, 46.2],
  ['sea', 'Mer Méditerranée', 5.9, 41.4],
  ['sea', 'Mer du Nord', 3.2, 53.9],
];

/** The features of the app's own map: land, rivers and forests, and the towns and roads of the sandbox. */
export function buildMapData(): FeatureCollection {
  return {
    type: 'FeatureCollection',
    features: [...drawLand(), ...drawNature(), ...drawMarketplace(), ...writeNames()],
  };
}

/** The features that change with the sandbox's tables of towns and roads. */
export function drawMarketplace(): Feature[] {
  return [...drawTowns(), ...drawRoads(), ...nameTowns()];
}

function drawLand(): Feature[] {
  const { objects, arcs, transform } = countries as unknown as Topology<{
    countries: GeometryCollection<{ name: string }>;
  }>;
  if (!transform) throw new Error('The outlines have no scale.');
  const [[width, height], [left, bottom]] = [transform.scale, transform.translate];
  const lines = arcs.map((arc) => {
    let [x, y] = [0, 0];
    const line = arc.map(([right = 0, up = 0]): Coordinate => {
      [x, y] = [x + right, y + up];
      return [x * width + left, y * height + bottom];
    });
    return simplify(line, getTolerance).map((point) => round(point, 3));
  });
  const topology = { type: 'Topology', objects, arcs: lines } as unknown as Topology;
  const areas = objects.countries.geometries as (Polygon | MultiPolygon)[];
  const borders = mesh(topology, objects.countries, (area, neighbour) => area !== neighbour);
  const isNear = ([start]: number[][]) => getTolerance(start as Coordinate) < MAX_TOLERANCE;
  const isFrance = ({ id }: { id?: string | number }) => id === FRANCE_ID;
  return [
    draw('abroad', withoutSpecks(merge(topology, areas.filter((area) => !isFrance(area)) as Polygon[]))),
    draw('france', withoutSpecks(merge(topology, areas.filter(isFrance) as Polygon[]))),
    draw('border', { type: 'MultiLineString', coordinates: borders.coordinates.filter(isNear) }),
  ];
}

/** The tolerance for simplifying a coast, in degrees: small around France, larger with the distance. */
function getTolerance([longitude, latitude]: Coordinate): number {
  const distance = Math.hypot((longitude - FRANCE_CENTRE[0]) * 0.7, latitude - FRANCE_CENTRE[1]);
  return distance < 6.5 ? 0.006 : Math.min(MAX_TOLERANCE, 0.006 + (distance - 6.5) * 0.03);
}

/** Removes islands that have become too small by simplifying. */
function withoutSpecks({ coordinates }: { coordinates: number[][][][] }): Geometry {
  return { type: 'MultiPolygon', coordinates: coordinates.filter(([shore]) => (shore?.length ?? 0) > 4) };
}

function drawNature(): Feature[] {
  const drawArea = (kind: string, shores: Coordinate[][]) =>
    draw(kind, {
      type: 'MultiPolygon',
      coordinates: shores.map((shore) => [smooth(shore, 4, true).map((point) => round(point, 3))]),
    });
  return [
    drawArea('wood', woods),
    drawArea('lake', lakes),
    ...rivers.map(({ name, course }) => {
      const coordinates = smooth(course, 5).map((point) => round(point, 3));
      return draw('river', { type: 'LineString', coordinates }, { name });
    }),
  ];
}

function drawTowns(): Feature[] {
  const areas = [
    ...TOWNS.map((town) => walkAround(town, TOWN_RADIUS)),
    ...ROAD_STOPS.map((stop) => walkAround(stop, STOP_RADIUS)),
  ];
  const rings = TOWNS.flatMap((town) => RING_STREETS.map((radius) => walkAround(town, radius)));
  return [
    draw('built', { type: 'MultiPolygon', coordinates: areas.map((area) => [area]) }),
    draw('lane', { type: 'MultiLineString', coordinates: rings }),
    ...drawLines('street', TOWN_STREETS),
  ];
}

function walkAround(centre: Point, radius: number): Coordinate[] {
  return Array.from({ length: CORNERS + 1 }, (_, step) => {
    const angle = (-(step % CORNERS) / CORNERS) * 2 * Math.PI;
    return toCoordinate(movePoint(centre, radius * Math.cos(angle), radius * Math.sin(angle)));
  });
}

function drawRoads(): Feature[] {
  const isFerry = ({ name }: Road) => name === 'Ferry';
  return [
    ...drawLines('ferry', ROADS.filter(isFerry)),
    ...drawLines(
      'road',
      ROADS.filter((road) => !isFerry(road)),
    ),
  ];
}

/** Creates one feature for all roads of the same name. */
function drawLines(kind: string, roads: readonly Road[]): Feature[] {
  return [...new Set(roads.map(({ name }) => name))].map((name) => {
    const lines = roads.filter((road) => road.name === name).map(({ line }) => line.map(toCoordinate));
    return draw(kind, { type: 'MultiLineString', coordinates: lines }, { name });
  });
}

function nameTowns(): Feature[] {
  return [
    ...TOWNS.map((town, rank) =>
      writeName(rank < LARGE_TOWNS ? 'city' : 'town', town.name, toCoordinate(town), rank),
    ),
    ...ROAD_STOPS.map((stop) => writeName('stop', stop.name, toCoordinate(stop), TOWNS.length)),
  ];
}

function writeNames(): Feature[] {
  return NAMES.map(([kind, name, ...place]) => writeName(kind, name, place));
}

/** Where names overlap, the map shows the one with the lowest rank. */
function writeName(kind: string, name: string, coordinates: Coordinate, rank = 0): Feature {
  return draw(kind, { type: 'Point', coordinates }, { name, rank });
}

function toCoordinate({ lat, lng }: Point): Coordinate {
  return round([lng, lat], 4);
}

function draw(kind: string, geometry: Geometry, properties: object = {}): Feature {
  return { type: 'Feature', geometry, properties: { kind, ...properties } };
}
