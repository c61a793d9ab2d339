import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type Part, readParts } from './multipart';
import { nestParts } from './nested';

const LIMITS = { file: 100, text: 100 };

test('names of form parts such as "a[b][]" become records and lists', () => {
  const cases: [what: string, parts: [string, string][], expected: object][] = [
    [
      'plain and nested members',
      [
        ['a', '1'],
        ['b[c][d]', '2'],
        ['b[c][e]', ''],
      ],
      { a: '1', b: { c: { d: '2', e: '' } } },
    ],
    [
      'a list of values',
      [
        ['photo[]', 'a'],
        ['photo[]', 'b'],
      ],
      { photo: ['a', 'b'] },
    ],
    [
      'a repeated member begins the next list element',
      [
        ['r[o][][id]', ''],
        ['r[o][][qty]', '1'],
        ['r[o][][id]', ''],
        ['r[o][][qty]', '2'],
      ],
      {
        r: {
          o: [
            { id: '', qty: '1' },
            { id: '', qty: '2' },
          ],
        },
      },
    ],
    [
      'a list inside a list element may repeat its members without beginning another element',
      [
        ['r[o][][id]', '1'],
        ['r[o][][photos][]', 'a'],
        ['r[o][][photos][]', 'b'],
        ['r[o][][photos][][id]', '7'],
        ['r[o][][photos][][id]', '8'],
        ['r[o][][id]', '2'],
        ['r[o][][photos][]', 'c'],
      ],
      {
        r: {
          o: [
            { id: '1', photos: ['a', 'b', { id: '7' }, { id: '8' }] },
            { id: '2', photos: ['c'] },
          ],
        },
      },
    ],
    [
      'different members of a nested record belong to the same list element',
      [
        ['o[][size][w]', '1'],
        ['o[][size][h]', '2'],
        ['o[][size][w]', '3'],
      ],
      { o: [{ size: { w: '1', h: '2' } }, { size: { w: '3' } }] },
    ],
    [
      '"__proto__" and "constructor" are ordinary names and do not change the prototype',
      [
        ['__proto__[admin]', '1'],
        ['a[constructor][x]', '2'],
      ],
      JSON.parse('{"__proto__":{"admin":"1"},"a":{"constructor":{"x":"2"}}}'),
    ],
  ];
  for (const [what, parts, expected] of cases) {
    const fields = nestParts(parts.map(([name, value]): Part => ({ name, value })));
    assert.equal(JSON.stringify(fields), JSON.stringify(expected), what);
  }
  assert.equal('admin' in {}, false);
});

test('texts with accents and binary files of a form are read unchanged', async () => {
  const data = Buffer.from('\r\n--x\r\n--\0\xff', 'latin1');
  const form = new FormData();
  form.append('ride[title]', 'Étagère "chêne"');
  form.append('photo[]', new File([data], 'a"b.png'));
  assert.deepEqual(await read(form), [
    { name: 'ride[title]', value: 'Étagère "chêne"' },
    { name: 'photo[]', value: { name: 'a"b.png', data } },
  ]);
});

test('a form with the part headers that phones send is read', async () => {
  const body = [
    '--phone',
    'content-type: image/jpeg',
    'content-disposition: form-data; name="photo[]"; filename="a.jpg"',
    'Content-Length: 3',
    '',
    'abc',
    '--phone--',
    '',
  ].join('\r\n');
  const parts = await readParts(Buffer.from(body), 'multipart/form-data; boundary="phone"', LIMITS);
  assert.deepEqual(parts, [{ name: 'photo[]', value: { name: 'a.jpg', data: Buffer.from('abc') } }]);
});

test('forms that are cut off or too large are refused', async () => {
  const text = new FormData();
  text.append('a', 'a'.repeat(51));
  await assert.rejects(read(text, -10), { status: 400 });
  text.append('b', 'b'.repeat(50));
  await assert.rejects(read(text), { status: 413 });

  const file = new FormData();
  file.append('a', new File(['a'.repeat(101)], 'b'));
  await assert.rejects(read(file), { status: 413 });
});

async function read(form: FormData, end?: number): Promise<Part[]> {
  const sent = new Response(form);
  const body = Buffer.from(await sent.arrayBuffer()).subarray(0, end);
  return readParts(body, sent.headers.get('Content-Type') ?? '', LIMITS);
}
