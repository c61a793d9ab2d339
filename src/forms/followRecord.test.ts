import { followRecord } from './followRecord';

const ada = { id: 1, name: 'Ada', city: 'Lyon' };
const ben = { id: 2, name: 'Ben', city: 'Lyon' };
const newcomer = { name: 'Cleo', city: 'Nice' };
const photo = { uri: 'file:///1.jpeg' };

test.each([
  ['an untouched text follows the record', 'Lyon', 'Lyon', 'Nice', 'Nice'],
  ['a typed text stays', 'Caen', 'Lyon', 'Nice', 'Caen'],
  [
    'a record is followed field by field',
    { name: 'Ada L.', address: { city: 'Lyon' } },
    { name: 'Ada', address: { city: 'Lyon' } },
    { name: 'Eda', address: { city: 'Nice' } },
    { name: 'Ada L.', address: { city: 'Nice' } },
  ],
  ['a list without ids stays whole', [photo], [], [{ uri: 'file:///2.jpeg' }], [photo]],
  [
    'items are matched by id, whatever their order',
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
  ['an item added elsewhere comes last', [ada, newcomer], [ada], [ada, ben], [ada, newcomer, ben]],
  ['an item deleted elsewhere goes', [ada, ben, newcomer], [ada, ben], [ada], [ada, newcomer]],
  [
    'an item deleted elsewhere stays as a new one if it was typed in',
    [ada, { ...ben, name: 'Benoît' }],
    [ada, ben],
    [ada],
    [ada, { name: 'Benoît', city: 'Lyon' }],
  ],
  [
    'an added item is recognised in the record, with its id or without',
    [ada, { ...ben, name: 'Benoît' }, newcomer],
    [ada],
    [ada, ben, { id: 3, ...newcomer }],
    [ada, { ...ben, name: 'Benoît' }, { id: 3, ...newcomer }],
  ],
])('%s', (_, typed: unknown, shown: unknown, record: unknown, expected) => {
  expect(followRecord({ typed, shown, record })).toEqual(expected);
});
