import { getPinchTransform } from './getPinchTransform';

test.each([
  [0.5, { scale: 1, x: 0, y: 0 }],
  [2, { scale: 2, x: 100, y: 50 }],
  [6, { scale: 4, x: 300, y: 150 }],
])(
  'a pinch to scale %s enlarges the image 1 to 4 times, around the point between the fingers',
  (scale, transform) => {
    expect(getPinchTransform({ scale, center: { x: 200, y: 400 }, focalPoint: { x: 100, y: 350 } })).toEqual(
      transform,
    );
  },
);
