import { jsonToFormData } from './jsonToFormData';

/** Returns the parts of the form in their order. */
function getParts(value: unknown, key: string) {
  const append = jest.spyOn(FormData.prototype, 'append').mockImplementation(() => {});
  jsonToFormData(value, key);
  const parts = append.mock.calls.map(([name, part]) => [name, part]);
  append.mockRestore();
  return parts;
}

const photo = { uri: 'file:///photo.jpg', name: 'photo.jpg', type: 'image/jpeg' };

test.each([
  [
    'values are sent as texts',
    { a: null, b: [1, 2], c: { d: false }, e: undefined, f: 0, g: [] },
    'x',
    [
      ['x[a]', ''],
      ['x[b][]', '1'],
      ['x[b][]', '2'],
      ['x[c][d]', 'false'],
      ['x[e]', ''],
      ['x[f]', '0'],
    ],
  ],
  [
    'new photos in a list of records are sent as files, existing ones by their id',
    { ride_objects_attributes: [{ qty: 1, photos: [{ id: 7 }, photo] }] },
    'ride',
    [
      ['ride[ride_objects_attributes][][qty]', '1'],
      ['ride[ride_objects_attributes][][photos][][id]', '7'],
      ['ride[ride_objects_attributes][][photos][]', photo],
    ],
  ],
  ['a single file', photo, 'photo[]', [['photo[]', photo]]],
  [
    'a record without the members of a file is not sent as one',
    { uri: 'x', name: '' },
    'p',
    [
      ['p[uri]', 'x'],
      ['p[name]', ''],
    ],
  ],
])('%s', (_, value, key, parts) => {
  expect(getParts(value, key)).toEqual(parts);
});

test("a browser's `File` is sent as it is", async () => {
  const file = new File(['content'], 'licence.pdf', { type: 'application/pdf' });
  const [[name, part]] = getParts({ attachment1: file }, 'document') as [[string, unknown]];
  expect(name).toBe('document[attachment1]');
  expect(part).toBe(file);
});
