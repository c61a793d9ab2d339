import { ROAD_STOPS, ROAD_TABLE } from '../tables/roads';
import { STREETS } from '../tables/streets';
import { TOWNS } from '../tables/towns';
import { locateAddress } from './addresses';
import { getDistance, movePoint, type Point, toRadians } from './distances';

/** Kilometres between two points of a road. */
const STEP = 6;
const LAST_HOUSE = 99;

/** The part of a road between two neighbouring places, or a street. */
export interface Road {
  /** The number of a road or the name of a street. */
  name: string;
  start: string;
  /** The place at the other end; null for streets, which lead to no other place. */
  end: string | null;
  line: Point[];
}

const PLACES = new Map<string, Point>(
  [...ROAD_STOPS, ...TOWNS].map(({ name, lat, lng }) => [name, { lat, lng }]),
);

export const ROADS: readonly Road[] = ROAD_TABLE.flatMap(({ number, names }) => {
  const places = names.map(requirePlace);
  return names.slice(1).map((end, index) => ({
    name: number,
    start: names[index] ?? end,
    end,
    line: drawRoad(places, index),
  }));
});

export const TOWN_STREETS: readonly Road[] = TOWNS.flatMap((town) =>
  STREETS.map((street) => ({
    name: street,
    start: town.name,
    end: null,
    line: [requirePlace(town.name), locateAddress(town, street, LAST_HOUSE)],
  })),
);

function requirePlace(name: string): Point {
  const place = PLACES.get(name);
  if (!place) throw new Error(`No place named ${name}`);
  return place;
}

/** Draws a road from one place to the next as a smooth curve with small windings. */
function drawRoad(places: Point[], index: number): Point[] {
  const start = places[index];
  const end = places[index + 1];
  if (!start || !end) return [];
  const before = places[index - 1] ?? start;
  const after = places[index + 2] ?? end;
  const distance = getDistance(start, end);
  const steps = Math.max(2, Math.round(distance / STEP));
  const heading = Math.atan2((end.lng - start.lng) * Math.cos(toRadians(start.lat)), end.lat - start.lat);
  const windings = 2 + Math.round(distance / 45);

  const middle = Array.from({ length: steps - 1 }, (_, step) => {
    const share = (step + 1) / steps;
    const curve = (key: keyof Point) => interpolate(before[key], start[key], end[key], after[key], share);
    const aside = 0.011 * distance * Math.sin(share * Math.PI) ** 2 * Math.sin(share * Math.PI * windings);
    return movePoint(
      { lat: curve('lat'), lng: curve('lng') },
      -aside * Math.sin(heading),
      aside * Math.cos(heading),
    );
  });
  return [start, ...middle, end];
}

/** A value between `start` and `end`, on a smooth curve (cubic spline) from `before` to `after`. */
function interpolate(before: number, start: number, end: number, after: number, share: number): number {
  const [leaving, arriving] = [(end - before) / 3, (after - start) / 3];
  const [square, cube] = [share ** 2, share ** 3];
  return (
    (2 * cube - 3 * square + 1) * start +
    (cube - 2 * square + share) * leaving +
    (3 * square - 2 * cube) * end +
    (cube - square) * arriving
  );
}
