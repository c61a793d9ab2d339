import { followRecord, followSections } from './followRecord';

const ada = { id: 1, name: 'Ada', city: 'Lyon' };
const ben = { id: 2, name: 'Ben', city: 'Lyon' };
const newcomer = { name: 'Cleo', city: 'Nice' };
const photo = { uri: 'file:///1.jpeg' };

test.each([
  ['an untouched text changes with the record', 'Lyon', 'Lyon', 'Nice', 'Nice'],
  ['a typed text is kept', 'Caen', 'Lyon', 'Nice', 'Caen'],
  [
    'a place that both devices have changed is kept as a whole',
    { street: '10 rue A', city: 'Paris', coordinates: null },
    { street: null, city: 'Caen', coordinates: null },
    { street: null, city: 'Lyon', coordinates: { lat: 45.7, lng: 4.8 } },
    { street: '10 rue A', city: 'Paris', coordinates: null },
  ],
  ['a changed list without ids is kept as a whole', [photo], [], [{ uri: 'file:///2.jpeg' }], [photo]],
  [
    'a changed list of places is kept as a whole, because places get another id when they are saved',
    [{ id: 'place.7', text: 'Dijon' }],
    [],
    [{ id: '31', text: 'Dijon, France' }],
    [{ id: 'place.7', text: 'Dijon' }],
  ],
  [
    'items are matched by id, not by their order',
    [ada, { ...ben, name: 'Benoît' }],
    [ada, ben],
    [{ ...ben, city: 'Nice' }, ada],
    [ada, { ...ben, name: 'Benoît', city: 'Nice' }],
  ],
  [
    'a removed item stays removed',
    [ada],
    [ada, ben],
    [{ ...ada, city: 'Nice' }, ben],
    [{ ...ada, city: 'Nice' }],
  ],
  [
    'an item added on another device is added at the end',
    [ada, newcomer],
    [ada],
    [ada, ben],
    [ada, newcomer, ben],
  ],
  [
    'an untouched item deleted on another device is removed',
    [ada, ben, newcomer],
    [ada, ben],
    [ada],
    [ada, newcomer],
  ],
  [
    'a changed item deleted on another device is kept as a new one',
    [ada, { ...ben, name: 'Benoît' }],
    [ada, ben],
    [ada],
    [ada, { name: 'Benoît', city: 'Lyon' }],
  ],
  [
    'an added item that the record contains by now is not added twice',
    [ada, { ...ben, name: 'Benoît' }, newcomer],
    [ada],
    [ada, ben, { id: 3, ...newcomer }],
    [ada, { ...ben, name: 'Benoît' }, { id: 3, ...newcomer }],
  ],
])('%s', (_, typed: unknown, shown: unknown, record: unknown, expected) => {
  const merged = followRecord({
    typed: { field: typed, other: 'Lyon' },
    shown: { field: shown, other: 'Lyon' },
    record: { field: record, other: 'Nice' },
  });
  expect(merged).toEqual({ field: expected, other: 'Nice' });
});

test('in a form with sections, the fields of each section follow the record', () => {
  const shown = { size: { volume: 20 }, route: { from: { city: 'Lyon' }, floor: 1 } };
  const typed = { ...shown, route: { from: { city: 'Nice' }, floor: 1 } };
  const record = { size: { volume: 30 }, route: { from: { city: 'Caen' }, floor: 4 } };
  expect(followSections({ typed, shown, record })).toEqual({
    size: { volume: 30 },
    route: { from: { city: 'Nice' }, floor: 4 },
  });
});
