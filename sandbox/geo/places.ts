import { STREETS } from '../tables/streets';
import { type Town, TOWNS } from '../tables/towns';
import { splitWords } from '../texts';
import { locateAddress } from './addresses';
import { getDistance, type Point } from './distances';

const MAX_DISTANCE = 50;

type Street = (typeof STREETS)[number];

/** A town, or a house in one of its streets. */
export interface Place {
  town: Town;
  address: { street: Street; house: number } | null;
  position: Point;
}

interface Options {
  /** Whether to find only addresses: a town's name then gives addresses in that town. */
  isPrecise: boolean;
  /** Lower-case country codes; an empty list means all countries. */
  countries: string[];
}

/** Finds the towns that match all words or, if there are none or the text has a house number, addresses. */
export function findPlaces(text: string, { isPrecise, countries }: Options): Place[] {
  const { house, words } = splitHouseNumber(splitWords(text));
  const towns = listTowns(countries).map((town) => ({ town, names: getTownWords(town) }));
  const fitting = towns.filter(({ names }) => words.every((word) => beginsOne(names, word)));
  if (fitting.length > 0 && house === null && !isPrecise) return fitting.map(({ town }) => createTown(town));
  return towns.flatMap(({ town, names }) =>
    STREETS.filter((street) => {
      const all = [...names, ...splitWords(street)];
      return words.every((word) => beginsOne(all, word));
    }).map((street) => createAddress(town, street, house ?? 1)),
  );
}

/** The nearest town or, if `isPrecise`, an address in it. */
export function findPlaceAt(position: Point, { isPrecise, countries }: Options): Place | null {
  const [nearest] = listTowns(countries)
    .map((town) => ({ town, distance: getDistance(town, position) }))
    .sort((a, b) => a.distance - b.distance);
  if (!nearest || nearest.distance > MAX_DISTANCE) return null;
  return isPrecise ? createAddress(nearest.town, STREETS[0], 1) : createTown(nearest.town);
}

function listTowns(countries: string[]): readonly Town[] {
  return TOWNS.filter(({ country_alpha2 }) => countries.length === 0 || countries.includes(country_alpha2));
}

function createTown(town: Town): Place {
  return { town, address: null, position: { lat: town.lat, lng: town.lng } };
}

function createAddress(town: Town, street: Street, house: number): Place {
  return { town, address: { street, house }, position: locateAddress(town, street, house) };
}

/** Takes a short number before other words for a house number. Alone, it is the start of a postal code. */
function splitHouseNumber(words: string[]): { house: number | null; words: string[] } {
  const [first = '', ...rest] = words;
  const hasHouse = /^\d{1,4}$/.test(first) && rest.length > 0;
  return hasHouse ? { house: Number(first), words: rest } : { house: null, words };
}

function getTownWords({ name, postal_code, department, region, country_name }: Town): string[] {
  return [name, postal_code, department, region, country_name].flatMap(splitWords);
}

function beginsOne(words: string[], start: string): boolean {
  return words.some((word) => word.startsWith(start));
}
