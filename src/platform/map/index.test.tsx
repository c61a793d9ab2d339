import { render } from '@testing-library/react-native';
import type { MapState } from '@rnmapbox/maps';
import { createRef, type ReactNode, type RefObject } from 'react';
import { createMapLibrary } from '.';
import type { CameraState, MapCameraHandle } from './types';

interface SdkViewProps {
  onCameraChanged: (state: MapState) => void;
  onMapIdle: (state: MapState) => void;
  children: ReactNode;
}

let mockView: SdkViewProps;
const mockCamera = { fitBounds: jest.fn(), setCamera: jest.fn() };
jest.mock('@rnmapbox/maps', () => ({
  setAccessToken: jest.fn(),
  MapView: (props: SdkViewProps) => {
    mockView = props;
    return props.children;
  },
  Camera: ({ ref }: { ref: RefObject<typeof mockCamera> }) => {
    ref.current = mockCamera;
    return null;
  },
  Images: () => null,
}));

test('isGesture stays true after a fling until the map rests or the app moves it', () => {
  const { MapView } = createMapLibrary({ token: '', apiUrl: '' });
  const camera = createRef<MapCameraHandle>();
  const handleCameraChanged = jest.fn<void, [CameraState]>();
  render(
    <MapView
      cameraRef={camera}
      mapStyle="mapbox://styles/velmaro/abc"
      camera={{ centerCoordinate: [2, 49], zoomLevel: 4, animationDuration: 0 }}
      images={{}}
      onCameraChanged={handleCameraChanged}
    />,
  );
  const getState = (isGestureActive: boolean) =>
    ({
      properties: { bounds: { ne: [8, 51], sw: [-5, 42] }, zoom: 5 },
      gestures: { isGestureActive },
    }) as MapState;
  const move = (isGestureActive: boolean) => {
    mockView.onCameraChanged(getState(isGestureActive));
    return handleCameraChanged.mock.lastCall?.[0].isGesture;
  };

  expect([move(false), move(true), move(false)]).toEqual([false, true, true]);
  mockView.onMapIdle(getState(false));
  expect([move(false), move(true)]).toEqual([false, true]);
  camera.current?.fitBounds([8, 51], [-5, 42]);
  expect(mockCamera.fitBounds).toHaveBeenCalledWith([8, 51], [-5, 42]);
  expect(move(false)).toBe(false);
});
