import { STREETS } from '../tables/streets';
import type { Town } from '../tables/towns';
import { KILOMETRES_PER_DEGREE, type Point, toRadians } from './distances';

const FIRST_HOUSE_DISTANCE = 0.4;
const HOUSE_DISTANCE = 0.02;
const MAX_HOUSES = 100;

/** The streets of a town lead away from its centre in different directions, house by house. */
export function locateAddress(town: Town, street: (typeof STREETS)[number], house: number): Point {
  const angle = (STREETS.indexOf(street) / STREETS.length) * 2 * Math.PI;
  const distance = FIRST_HOUSE_DISTANCE + (house % MAX_HOUSES) * HOUSE_DISTANCE;
  return movePoint(town, distance * Math.cos(angle), distance * Math.sin(angle));
}

/** The point so many kilometres further north and east, to four decimals. */
export function movePoint({ lat, lng }: Point, north: number, east: number): Point {
  return {
    lat: round(lat + north / KILOMETRES_PER_DEGREE),
    lng: round(lng + east / (KILOMETRES_PER_DEGREE * Math.cos(toRadians(lat)))),
  };
}

function round(degrees: number): number {
  return Math.round(degrees * 10_000) / 10_000;
}
