import { getDistance, KILOMETRES_PER_DEGREE, movePoint, type Point, toRadians } from './distances';

const HALF_TURN = Math.PI;
const ARC_STEP = Math.PI / 12;

/**
 * The positions at which a line passes a point within `ray` kilometres: 1.5 is the middle of the second segment. A line
 * that turns back may pass the point several times.
 */
export function findPassages(line: Point[], point: Point, ray: number): number[] {
  const nearest = line.slice(1).map((end, index) => findNearest(line[index] ?? end, end, point));
  return nearest.flatMap(({ share, distance }, index) => {
    // If the nearest point is an end of this segment, the adjacent segment may pass nearer: count only the nearer
    // passage.
    const isPassedBefore = share === 0 && index > 0 && nearest[index - 1]?.share !== 1;
    const isPassedLater = share === 1 && index < nearest.length - 1 && nearest[index + 1]?.share !== 0;
    return distance > ray || isPassedBefore || isPassedLater ? [] : [index + share];
  });
}

/** The nearest point of a segment, as a share of its length from 0 to 1, and its distance in kilometres. */
export function findNearest(start: Point, end: Point, point: Point): { share: number; distance: number } {
  const from = measure(point, start);
  const to = measure(point, end);
  const [north, east] = [to.north - from.north, to.east - from.east];
  const square = north ** 2 + east ** 2;
  const along = square === 0 ? 0 : -(from.north * north + from.east * east) / square;
  const share = Math.min(1, Math.max(0, along));
  return { share, distance: Math.hypot(from.north + share * north, from.east + share * east) };
}

/** Kilometres from one point to another. Treats the earth as flat, which is exact enough for short distances. */
function measure(from: Point, to: Point): { north: number; east: number } {
  return {
    north: (to.lat - from.lat) * KILOMETRES_PER_DEGREE,
    east: (to.lng - from.lng) * KILOMETRES_PER_DEGREE * Math.cos(toRadians(from.lat)),
  };
}

/** The outline of all points within `ray` kilometres of a line: follows its left side to the end and back. */
export function outlineCorridor(line: Point[], ray: number): Point[] {
  const walk = [...line, ...line.slice(1, -1).reverse()];
  const ring = walk.flatMap((point, index) => {
    const before = walk.at(index - 1) ?? point;
    const after = walk[(index + 1) % walk.length] ?? point;
    const arriving = getHeading(point, before) + HALF_TURN;
    const turn = getTurn(arriving, getHeading(point, after));
    const offset = (heading: number, distance: number) => {
      const left = heading - HALF_TURN / 2;
      return movePoint(point, distance * Math.cos(left), distance * Math.sin(left));
    };
    if (turn < 0) {
      // The inner corner of a sharp bend could lie far away: limit its distance to the length of the shorter segment.
      const shortest = Math.min(getDistance(before, point), getDistance(point, after));
      return [offset(arriving + turn / 2, Math.min(ray / Math.cos(turn / 2), shortest))];
    }
    const steps = Math.ceil(turn / ARC_STEP);
    return Array.from({ length: steps + 1 }, (_, step) =>
      offset(arriving + (steps && (turn * step) / steps), ray),
    );
  });
  return [...ring, ...ring.slice(0, 1)];
}

/** The direction from one point to another, in radians clockwise from north. */
function getHeading(from: Point, to: Point): number {
  const { north, east } = measure(from, to);
  return Math.atan2(east, north);
}

/** The angle between two directions, in radians, positive to the right. A U-turn counts as a right turn. */
function getTurn(arriving: number, leaving: number): number {
  const turn = (leaving - arriving + 4 * HALF_TURN) % (2 * HALF_TURN);
  return turn > HALF_TURN + 1e-6 ? turn - 2 * HALF_TURN : turn;
}
