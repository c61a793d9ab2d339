import type { Coordinate } from './nature';

/** Removes points that are closer to the line between their neighbours than the tolerance (Douglas-Peucker). */
export function simplify(line: Coordinate[], getTolerance: (point: Coordinate) => number): Coordinate[] {
  const first = line[0];
  const last = line.at(-1);
  if (!first || !last || line.length < 3) return line;
  const deviations = line.map((point) => getDeviation(point, first, last) / getTolerance(point));
  const greatest = Math.max(...deviations);
  if (greatest <= 1) return [first, last];
  const corner = deviations.indexOf(greatest);
  return [
    ...simplify(line.slice(0, corner + 1), getTolerance).slice(0, -1),
    ...simplify(line.slice(corner), getTolerance),
  ];
}

/** The distance in degrees from a point to the line between start and end. */
function getDeviation([x, y]: Coordinate, [startX, startY]: Coordinate, [endX, endY]: Coordinate): number {
  const [width, height] = [endX - startX, endY - startY];
  const square = width ** 2 + height ** 2;
  const along = square === 0 ? 0 : ((x - startX) * width + (y - startY) * height) / square;
  const share = Math.min(1, Math.max(0, along));
  return Math.hypot(x - startX - share * width, y - startY - share * height);
}

/** Adds points between the given ones to form a curve (Catmull-Rom spline). */
export function smooth(line: Coordinate[], steps: number, isClosed = false): Coordinate[] {
  const at = (index: number) =>
    line.at(isClosed ? index % line.length : Math.min(Math.max(index, 0), line.length - 1)) ?? [0, 0];
  const stretches = isClosed ? line.length : line.length - 1;
  const curve = Array.from({ length: stretches * steps }, (_, index) => {
    const corner = Math.floor(index / steps);
    const share = (index % steps) / steps;
    const [before, start, end, after] = [at(corner - 1), at(corner), at(corner + 1), at(corner + 2)];
    const bend = (axis: 0 | 1) =>
      start[axis] +
      0.5 *
        share *
        (end[axis] -
          before[axis] +
          share *
            (2 * before[axis] -
              5 * start[axis] +
              4 * end[axis] -
              after[axis] +
              share * (3 * (start[axis] - end[axis]) + after[axis] - before[axis])));
    return [bend(0), bend(1)] satisfies Coordinate;
  });
  return [...curve, isClosed ? (curve[0] ?? at(0)) : at(line.length - 1)];
}

export function round([longitude, latitude]: Coordinate, decimals: number): Coordinate {
  return [Number(longitude.toFixed(decimals)), Number(latitude.toFixed(decimals))];
}
