import { getTheme } from '@/components/theme/theme';
import { getRidePictureDimensions } from './getRidePictureDimensions';
import { getVolume } from './getVolume';

test.each([
  [100, 100, 1],
  [100, 101, 2],
  [10, 10, 1],
  [null, 10, undefined],
])('an object of %s by %s by 100 cm has %s m³', (length, width, volume) => {
  expect(getVolume({ length, width, height: 100 })).toBe(volume);
});

test.each([
  ['large', false, { height: 166, width: 332 }],
  ['large', true, { height: 166, width: 274 }],
  ['small', true, { height: 50, width: 50 }],
] as const)('the size of a %s picture, with others beside it: %s', (size, hasMultipleImages, dimensions) => {
  const place = { size, hasMultipleImages, windowWidth: 390, theme: getTheme(false), additionalWidth: 26 };
  expect(getRidePictureDimensions(place)).toEqual(dimensions);
});
