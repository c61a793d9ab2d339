import { fitArea, getBoundsOfView, getPointInView } from './projection';

test('a coordinate is converted to its point in a view', () => {
  const size = { width: 400, height: 800 };
  const find = (longitude: number, latitude: number) =>
    getPointInView(
      [longitude, latitude],
      [
        [10, 60],
        [0, 40],
      ],
      size,
    );
  expect(find(0, 60)).toEqual({ x: 0, y: 0 });
  expect(find(10, 40)).toEqual({ x: 400, y: 800 });
  // The projection stretches the north, so latitude 50 is below the middle of the view.
  expect(find(5, 50).y).toBeCloseTo(442, 0);
});

test('the bounds of a view are centred on the given coordinate and as wide as the zoom level demands', () => {
  const view = { width: 512, height: 900 };
  const bounds = getBoundsOfView([2.35, 48.86], 1, view);
  const { x, y } = getPointInView([2.35, 48.86], bounds, view);
  expect([x, y]).toEqual([expect.closeTo(256), expect.closeTo(450)]);
  expect(bounds[0][0] - bounds[1][0]).toBeCloseTo(180);
});

test('an area is fitted into the part of the view that the padding leaves', () => {
  const view = { width: 400, height: 800 };
  const show = (corner: [number, number], opposite: [number, number], padding: number | number[]) => {
    const { centerCoordinate, zoomLevel } = fitArea(corner, opposite, view, padding);
    const bounds = getBoundsOfView(centerCoordinate, zoomLevel, view);
    return [corner, opposite].map((place) => {
      const { x, y } = getPointInView(place, bounds, view);
      return [Math.round(x), Math.round(y)];
    });
  };
  // A wide area touches the left and the right padding, and is in the middle between the top and the bottom padding.
  const [west, east] = show([0, 45], [8, 45], [100, 40, 300, 20]);
  expect([west, east]).toEqual([
    [20, 300],
    [360, 300],
  ]);
  const [north, south] = show([2, 50], [2, 43], [100, 40, 300, 20]);
  expect([north, south]).toEqual([
    [190, 100],
    [190, 500],
  ]);
  expect(show([0, 45], [8, 45], 0)).toEqual([
    [0, 400],
    [400, 400],
  ]);
  // The area stays visible even if the padding takes the whole view.
  expect(show([0, 45], [8, 45], 300)).toEqual([
    [150, 400],
    [250, 400],
  ]);
});
