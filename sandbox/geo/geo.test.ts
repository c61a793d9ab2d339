import assert from 'node:assert/strict';
import { test } from 'node:test';
import { findTown } from '../tables/towns';
import { locateAddress } from './addresses';
import { findPassages, outlineCorridor } from './corridor';
import { getDistance } from './distances';
import { findPlaceAt, findPlaces, type Place } from './places';
import { encodePolyline } from './polyline';
import { ROADS } from './roads';
import { findShortestPath, measureLine } from './shortest-path';

const [paris, lyon, marseille, dijon] = ['Paris', 'Lyon', 'Marseille', 'Dijon'].map(findTown);
assert.ok(paris && lyon && marseille && dijon);

test('lines are written as encoded polylines', () => {
  const line = [
    { lat: 38.5, lng: -120.2 },
    { lat: 40.7, lng: -120.95 },
    { lat: 43.252, lng: -126.453 },
  ];
  assert.equal(encodePolyline(line), '_p~iF~ps|U_ulLnnqC_mqNvxq`@');
});

test('the outline of a trip is a closed ring at the given distance from it', () => {
  const ray = 20;
  for (const line of [
    [paris, lyon],
    [paris, lyon, marseille],
    [dijon, paris, marseille],
  ]) {
    const ring = outlineCorridor(line, ray);
    assert.deepEqual(ring[0], ring.at(-1));
    for (const point of ring) {
      assert.ok(findPassages(line, point, ray * 1.05).length > 0, 'no further away');
      assert.deepEqual(findPassages(line, point, ray * 0.95), [], 'no nearer');
    }
  }
});

test('the shortest path follows roads through every stop, from address to address', () => {
  const [valence] = ROADS.flatMap(({ start, line }) => (start === 'Valence' ? line : []));
  assert.ok(valence);
  const path = findShortestPath([lyon, marseille]);
  assert.deepEqual(
    [path[0], path.at(-1)],
    [lyon, marseille].map(({ lat, lng }) => ({ lat, lng })),
  );
  assert.ok(path.some((point) => getDistance(point, valence) < 0.001));
  assert.ok(findPassages(path, lyon, 1).length === 1, 'no way back');

  const tour = findShortestPath([paris, dijon, lyon, marseille]);
  for (const stop of [paris, dijon, lyon, marseille]) assert.ok(findPassages(tour, stop, 0.001).length > 0);

  const [house, neighbour] = [5, 60].map((number) => locateAddress(lyon, 'Rue du Moulin', number));
  assert.ok(house && neighbour);
  const street = findShortestPath([house, neighbour]);
  assert.deepEqual([street[0], street.at(-1)], [house, neighbour]);
  assert.ok(measureLine(street) < 1.2);
  assert.ok(findShortestPath([house, marseille]).some((point) => getDistance(point, lyon) < 0.001));
});

test('places are found by parts of town names, postal codes and addresses', () => {
  const describe = ({ town, address }: Place) =>
    address ? `${address.house} ${address.street}, ${town.name}` : town.name;
  const cases: [text: string, isPrecise: boolean, first: string[]][] = [
    ['Lyon', false, ['Lyon']],
    ['saint et', false, ['Saint-Étienne']],
    ['La Rochelle', false, ['La Rochelle']],
    ['re', false, ['Rennes', 'Reims']],
    ['59', false, ['Lille']],
    ['12 rue du moulin lyon', false, ['12 Rue du Moulin, Lyon']],
    ['Place de la Gare, 21000 Dijon, France', false, ['1 Place de la Gare, Dijon']],
    ['dijon', true, ['1 Rue de la République, Dijon', '1 Avenue Victor Hugo, Dijon']],
    ['Atlantide', false, []],
  ];
  for (const [text, isPrecise, expected] of cases) {
    const found = findPlaces(text, { isPrecise, countries: ['fr'] }).map(describe);
    assert.deepEqual(found.slice(0, Math.max(expected.length, 1)), expected, text);
  }
  assert.deepEqual(findPlaces('Berlin', { isPrecise: false, countries: ['fr'] }), []);

  const options = { isPrecise: false, countries: [] };
  assert.equal(findPlaceAt({ lat: 45.9, lng: 4.9 }, options)?.town.name, 'Lyon');
  assert.equal(findPlaceAt({ lat: 40, lng: -30 }, options), null);
});
