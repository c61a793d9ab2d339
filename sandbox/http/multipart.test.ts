import assert from 'node:assert/strict';
import { test } from 'node:test';
import { type Part, readParts } from './multipart';
import { nestParts } from './nested';

const LIMITS = { file: 100, text: 100 };

test('names of form parts become records and lists', () => {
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
      'a member that comes again begins the next element',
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
      'a list inside an element stays with it',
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
      'an element goes on with the members of its records',
      [
        ['o[][size][w]', '1'],
        ['o[][size][h]', '2'],
        ['o[][size][w]', '3'],
      ],
      { o: [{ size: { w: '1', h: '2' } }, { size: { w: '3' } }] },
    ],
    [
      'names cannot reach what all records share',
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

test('a form reads alike however it is cut into chunks', async () => {
  const data = Buffer.from('\r\n--x\r\n--\0\xff', 'latin1');
  const body = Buffer.concat([
    Buffer.from('--xyz\r\nContent-Disposition: form-data; name="ride[title]"\r\n\r\nÉtagère "chêne"\r\n'),
    Buffer.from(
      '--xyz\r\nContent-Disposition: form-data; name="photo[]"; filename="a%22b.png"\r\nContent-Type: image/png\r\n\r\n',
    ),
    data,
    Buffer.from('\r\n--xyz--\r\n'),
  ]);
  for (const size of [1, 2, 7, 64, body.length]) {
    const parts = await readParts(cut(body, size), 'xyz', LIMITS);
    assert.deepEqual(parts, [
      { name: 'ride[title]', value: 'Étagère "chêne"' },
      { name: 'photo[]', value: { name: 'a"b.png', type: 'image/png', data } },
    ]);
  }
});

test('forms that are cut off or too large are refused', async () => {
  const part = (headers: string, length: number) =>
    Buffer.from(
      `--xyz\r\nContent-Disposition: form-data; ${headers}\r\n\r\n${'a'.repeat(length)}\r\n--xyz--`,
    );
  const cases: [Buffer, number][] = [
    [part('name="a"', 10).subarray(0, 60), 400],
    [part('name="a"', 101), 413],
    [part('name="a"; filename="b"', 101), 413],
  ];
  for (const [body, status] of cases) {
    await assert.rejects(readParts(cut(body, 16), 'xyz', LIMITS), { status });
  }
});

async function* cut(body: Buffer, size: number): AsyncGenerator<Buffer> {
  for (let start = 0; start < body.length; start += size) yield body.subarray(start, start + size);
}
