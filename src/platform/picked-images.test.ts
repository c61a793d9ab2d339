import type { OperatingSystem } from './system';
import type { PickedImage } from './picked-images';

function toFilePartOn(operatingSystem: OperatingSystem, uri: string) {
  let part: unknown;
  jest.isolateModules(() => {
    jest.doMock('./system', () => ({ operatingSystem }));
    jest.doMock('expo-file-system', () => ({}));
    part = require('./picked-images').toFilePart({ uri } as PickedImage);
  });
  return part;
}

test.each<[OperatingSystem, string, object]>([
  [
    'android',
    'file:///tmp/photo.jpeg',
    { name: 'photo.jpeg', type: 'image/jpeg', uri: 'file:///tmp/photo.jpeg' },
  ],
  ['ios', 'file:///tmp/photo.HEIC', { name: 'photo.HEIC', type: 'image/HEIC', uri: '/tmp/photo.HEIC' }],
  ['android', 'content://media/42', { name: '42', type: 'image', uri: 'content://media/42' }],
])('on %s, %s is uploaded with its name, type and path', (system, uri, part) => {
  expect(toFilePartOn(system, uri)).toEqual(part);
});
