import { STREETS } from '../tables/streets';
import type { Town } from '../tables/towns';
import { movePoint, type Point } from './distances';

const FIRST_HOUSE_DISTANCE = 0.4;
const HOUSE_DISTANCE = 0.02;
const MAX_HOUSES = 100;

/** The position of an address: each street leads straight away from the town's centre, in its own direction. */
export function locateAddress(town: Town, street: (typeof STREETS)[number], house: number): Point {
  const angle = (STREETS.indexOf(street) / STREETS.length) * 2 * Math.PI;
  const distance = FIRST_HOUSE_DISTANCE + (house % MAX_HOUSES) * HOUSE_DISTANCE;
  return movePoint(town, distance * Math.cos(angle), distance * Math.sin(angle));
}
