import { findNearest } from './corridor';
import { getDistance, type Point } from './distances';
import { type Road, ROADS, TOWN_STREETS } from './roads';

interface Way {
  length: number;
  line: Point[];
}

/** A way that ends at a place where other roads begin. */
interface WayToPlace extends Way {
  place: string;
}

const WAYS_FROM = new Map<string, WayToPlace[]>();
for (const { start, end, line } of ROADS) {
  if (!end) continue;
  addWay(start, end, line);
  addWay(end, start, line.toReversed());
}

function addWay(start: string, place: string, line: Point[]): void {
  WAYS_FROM.set(start, [...(WAYS_FROM.get(start) ?? []), { place, ...measure(line) }]);
}

/** The shortest way along roads and streets through all waypoints. */
export function findShortestPath(waypoints: [Point, Point, ...Point[]]): Point[] {
  const ways = waypoints.slice(1).map((end, index) => findWay(waypoints[index] ?? end, end));
  return [toPoint(waypoints[0]), ...ways.flatMap((line) => line.slice(1))];
}

export function measureLine(line: Point[]): number {
  return line.slice(1).reduce((length, point, index) => length + getDistance(line[index] ?? point, point), 0);
}

/** Finds the shortest way between two points with Dijkstra's algorithm. */
function findWay(start: Point, end: Point): Point[] {
  const [from, to] = [joinRoad(start), joinRoad(end)];
  let best = getShortcut(from, to);
  const open = leaveRoad(from);
  const arrivals = new Map(leaveRoad(to).map((way) => [way.place, way]));
  const reached = new Set<string>();

  for (let way = takeShortest(open); way && way.length < best.length; way = takeShortest(open)) {
    const { place, length, line } = way;
    if (reached.has(place)) continue;
    reached.add(place);
    const arrival = arrivals.get(place);
    if (arrival && length + arrival.length < best.length) {
      best = { length: length + arrival.length, line: [...line, ...arrival.line.toReversed().slice(1)] };
    }
    for (const next of WAYS_FROM.get(place) ?? []) {
      open.push({ place: next.place, length: length + next.length, line: [...line, ...next.line.slice(1)] });
    }
  }
  return best.line;
}

function takeShortest(ways: WayToPlace[]): WayToPlace | undefined {
  const shortest = Math.min(...ways.map(({ length }) => length));
  const index = ways.findIndex(({ length }) => length === shortest);
  return index < 0 ? undefined : ways.splice(index, 1)[0];
}

/** The connection of a point to the nearest road. */
interface Access {
  point: Point;
  road: Road;
  /** The position of `junction` along the road: 1.5 is the middle of its second segment. */
  position: number;
  /** The road's nearest point. */
  junction: Point;
  distance: number;
}

function joinRoad(point: Point): Access {
  const accesses = [...TOWN_STREETS, ...ROADS].flatMap((road) =>
    road.line.slice(1).map((end, index) => {
      const start = road.line[index] ?? end;
      const { share, distance } = findNearest(start, end, point);
      return {
        point: toPoint(point),
        road,
        position: index + share,
        distance,
        junction: between(start, end, share),
      };
    }),
  );
  return accesses.reduce((nearest, access) => (access.distance < nearest.distance ? access : nearest));
}

function leaveRoad({ point, road: { start, end, line }, position, junction }: Access): WayToPlace[] {
  const back = line.slice(0, Math.ceil(position)).reverse();
  const ahead = line.slice(Math.floor(position) + 1);
  return [
    { place: start, ...measure([point, junction, ...back]) },
    ...(end ? [{ place: end, ...measure([point, junction, ...ahead]) }] : []),
  ];
}

/** The way along the road that both points share, or a straight line if they are closer to each other than to roads. */
function getShortcut(from: Access, to: Access): Way {
  const isNear = getDistance(from.point, to.point) <= from.distance + to.distance;
  if (isNear) return measure([from.point, to.point]);
  if (from.road !== to.road) return { length: Infinity, line: [from.point, to.point] };
  const [first, last] = from.position <= to.position ? [from, to] : [to, from];
  const between = from.road.line.slice(Math.floor(first.position) + 1, Math.ceil(last.position));
  const line = [first.point, first.junction, ...between, last.junction, last.point];
  return measure(first === from ? line : line.reverse());
}

/** Removes consecutive equal points and measures the length. */
function measure(line: Point[]): Way {
  const distinct = line.filter((point, index) => {
    const before = line[index - 1];
    return before?.lat !== point.lat || before.lng !== point.lng;
  });
  return { length: measureLine(distinct), line: distinct };
}

function between(start: Point, end: Point, share: number): Point {
  return { lat: start.lat + share * (end.lat - start.lat), lng: start.lng + share * (end.lng - start.lng) };
}

function toPoint({ lat, lng }: Point): Point {
  return { lat, lng };
}
