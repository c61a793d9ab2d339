import type { Point } from './distances';

const STEPS = 23;
const BEND = 0.06;

/** A way through all points that bends a little between two of them, as roads do. */
export function findShortestPath(waypoints: [Point, Point, ...Point[]]): Point[] {
  const stretches = waypoints.slice(1).map((end, index) => ({ start: waypoints[index] ?? end, end }));
  const path = stretches.flatMap(({ start, end }, index) => {
    const steps = Math.floor(STEPS / stretches.length) + Number(index < STEPS % stretches.length);
    const [north, east] = [end.lat - start.lat, end.lng - start.lng];
    return Array.from({ length: steps }, (_, step) => {
      const share = (step + 1) / steps;
      const bend = step + 1 === steps ? 0 : BEND * Math.sin(share * Math.PI);
      return { lat: start.lat + share * north - bend * east, lng: start.lng + share * east + bend * north };
    });
  });
  return [waypoints[0], ...path];
}
