import { camera as sdkCamera } from '@/testing/phoneMap';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { createMapLibrary } from '.';
import type { CameraState, MapCameraHandle } from './types';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function openMap() {
  const { MapView, ShapeLayer } = createMapLibrary({ token: '', apiUrl: '' });
  const camera = createRef<MapCameraHandle>();
  const handleCameraChanged = jest.fn<void, [CameraState]>();
  render(
    <MapView
      aria-label="Carte"
      cameraRef={camera}
      mapStyle="mapbox://styles/velmaro/abc"
      camera={{ centerCoordinate: [2, 49], zoomLevel: 4, animationDuration: 0 }}
      images={{}}
      onCameraChanged={handleCameraChanged}
    >
      <ShapeLayer
        sourceId="pins"
        shape={{ type: 'FeatureCollection', features: [] }}
        layer={{ id: 'pins', type: 'symbol', layout: { 'icon-image': 'pin' } }}
      />
    </MapView>,
  );
  const fire = (event: string, isGestureActive = false) =>
    fireEvent(screen.getByLabelText('Carte'), event, {
      properties: { bounds: { ne: [8, 51], sw: [-5, 42] }, zoom: 5 },
      gestures: { isGestureActive },
    });
  const measure = () => {
    const layout = { x: 0, y: 0, width: 512, height: 900 };
    const views = screen.root.findAll(({ type, props }) => typeof type === 'string' && props.onLayout);
    act(() => views.forEach((view) => void fireEvent(view, 'layout', { nativeEvent: { layout } })));
  };
  const move = (isGestureActive: boolean) => {
    fire('cameraChanged', isGestureActive);
    return handleCameraChanged.mock.lastCall?.[0].isGesture;
  };
  return { camera, fire, measure, move };
}

test('the camera takes orders once the map has rendered, and not before it has a size', async () => {
  const { camera, measure } = openMap();
  expect(camera.current).toBeNull();
  measure();
  expect(camera.current).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(10));
  camera.current?.fitBounds([-90, 0], [90, 0], 0, 500);
  expect(sdkCamera.setCamera).toHaveBeenCalledWith({
    centerCoordinate: [0, expect.closeTo(0)],
    zoomLevel: expect.closeTo(1),
    animationMode: 'easeTo',
    animationDuration: 500,
  });
});

test('a move is a gesture after a touch or a fling, until the map rests or the app moves it', async () => {
  const { camera, fire, measure, move } = openMap();
  measure();
  await act(() => jest.advanceTimersByTimeAsync(10));

  expect([move(false), move(true), move(false)]).toEqual([false, true, true]);
  fire('mapIdle');
  expect(move(false)).toBe(false);
  fire('touchStart');
  expect(move(false)).toBe(true);
  camera.current?.fitBounds([8, 51], [-5, 42]);
  expect(move(false)).toBe(false);
});

test('pins are drawn again once their pictures have loaded, which the map does after its style', async () => {
  const { measure } = openMap();
  measure();
  await act(() => jest.advanceTimersByTimeAsync(10));
  const getShape = () => JSON.stringify(screen.root.find(({ props }) => props.id === 'pins').props.shape);
  const first = getShape();
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(getShape()).not.toBe(first);
});
