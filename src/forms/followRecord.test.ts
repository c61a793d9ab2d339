import { followRecord } from './followRecord';

const ada = { id: 1, name: 'Ada', city: 'Lyon' };
const ben = { id: 2, name: 'Ben', city: 'Lyon' };
const newcomer = { name: 'Cleo', city: 'Nice' };
const photo = { uri: 'file:///1.jpeg' };

test.each([
  ['an untouched text changes with the record', 'Lyon', 'Lyon', 'Nice', 'Nice'],
  ['a typed text is kept', 'Caen', 'Lyon', 'Nice', 'Caen'],
  [
    'a record is merged field by field',
    { name: 'Ada L.', address: { city: 'Lyon' } },
    { name: 'Ada', address: { city: 'Lyon' } },
    { name: 'Eda', address: { city: 'Nice' } },
    { name: 'Ada L.', address: { city: 'Nice' } },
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
  expect(followRecord({ typed, shown, record })).toEqual(expected);
});
