import type { MapViewHandle } from '@/platform/map/types';
import type { MapView as SdkMapView } from '@rnmapbox/maps';
import {
  type ComponentProps,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useState,
} from 'react';
import { View } from 'react-native';

/* Stands in for `@rnmapbox/maps` in Jest. */

export const setAccessToken = jest.fn(async () => null);
export const setTelemetryEnabled = jest.fn();

/** What the ref of `Camera` holds, for tests to check its calls. */
export const camera = { setCamera: jest.fn() };

const handle: MapViewHandle = {
  getVisibleBounds: async () => [
    [8, 51],
    [-5, 42],
  ],
};

type MapViewProps = ComponentProps<typeof SdkMapView> & { ref?: Ref<MapViewHandle> };

/**
 * Like the native map, mounts its children after its first layout and renders some time later. Tests fire the layout,
 * touches and moves.
 */
export function MapView({ ref, children, ...props }: MapViewProps) {
  const [isMeasured, setIsMeasured] = useState(false);
  useImperativeHandle(ref, () => handle, []);

  const reportFrame = useEffectEvent(() => props.onDidFinishRenderingFrameFully?.());
  const reportStyle = useEffectEvent(() => props.onDidFinishLoadingStyle?.());
  const reportLoaded = useEffectEvent(() => props.onDidFinishLoadingMap?.());
  useEffect(() => {
    if (!isMeasured) return undefined;
    const timers = [reportStyle, reportFrame, reportLoaded].map((report, index) =>
      setTimeout(() => report(), 10 * index),
    );
    return () => timers.forEach(clearTimeout);
  }, [isMeasured]);

  return (
    <View {...props} onLayout={() => setIsMeasured(true)}>
      {isMeasured && children}
    </View>
  );
}

export function Camera({ ref }: { ref: Ref<typeof camera> }) {
  useImperativeHandle(ref, () => camera);
  return null;
}

const Layer = () => null;
export { Layer as Images, Layer as ShapeSource };
