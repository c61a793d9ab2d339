export interface Point {
  lat: number;
  lng: number;
}

const EARTH_RADIUS = 6371;
/** The length of a degree of latitude. A degree of longitude is shorter: multiply by the cosine of the latitude. */
export const KILOMETRES_PER_DEGREE = (EARTH_RADIUS * Math.PI) / 180;

/** Kilometres in a straight line. */
export function getDistance(a: Point, b: Point): number {
  const latitude = Math.sin(toRadians(b.lat - a.lat) / 2) ** 2;
  const longitude = Math.sin(toRadians(b.lng - a.lng) / 2) ** 2;
  const cosines = Math.cos(toRadians(a.lat)) * Math.cos(toRadians(b.lat));
  return 2 * EARTH_RADIUS * Math.asin(Math.sqrt(latitude + cosines * longitude));
}

export function toRadians(degrees: number): number {
  return (degrees * Math.PI) / 180;
}

/** Moves a point by kilometres to the north and east, rounded to four decimals of a degree. */
export function movePoint({ lat, lng }: Point, north: number, east: number): Point {
  return {
    lat: round(lat + north / KILOMETRES_PER_DEGREE),
    lng: round(lng + east / (KILOMETRES_PER_DEGREE * Math.cos(toRadians(lat)))),
  };
}

function round(degrees: number): number {
  return Math.round(degrees * 10_000) / 10_000;
}
