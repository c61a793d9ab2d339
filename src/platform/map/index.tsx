import {
  Camera,
  type Camera as SdkCamera,
  CircleLayer,
  FillLayer,
  Images,
  LineLayer,
  MapView as SdkMapView,
  type MapState,
  setAccessToken,
  setTelemetryEnabled,
  ShapeSource,
  SymbolLayer,
} from '@rnmapbox/maps';
import { createContext, type Ref, useContext, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, TurboModuleRegistry, View } from 'react-native';
import { fitArea } from './projection';
import { toSdkStyle, withHostedLetters } from './toSdkStyle';
import type {
  CameraState,
  MapCameraHandle,
  MapLibrary,
  MapSettings,
  MapViewProps,
  ShapeLayerProps,
} from './types';

/** Only features at the exact point of the touch are pressed; by default, the library looks 22 points around it. */
const HITBOX = { width: 0, height: 0 };

/**
 * The native map loads the pictures of pins on its own, after its style. Pins that were drawn earlier stay without their
 * pictures until the next zoom, so all pins are drawn again after these times, in milliseconds.
 */
const REDRAW_TIMES = [250, 1500];

/** How often the pins were drawn again. */
const RedrawContext = createContext(0);

export function createMapLibrary(settings: MapSettings): MapLibrary {
  // On iOS, `Images` loads its pictures through this module, which must exist before the first map does.
  TurboModuleRegistry.get('RNMBXImageModule');
  void setAccessToken(settings.token);
  setTelemetryEnabled?.(false);
  return { MapView: (props) => <MapView {...props} settings={settings} />, ShapeLayer };
}

/** The ref is the library's own map view, which has the methods of `MapViewHandle` with less exact types. */
function MapView({
  ref,
  cameraRef,
  mapStyle,
  camera: { centerCoordinate, zoomLevel, ...camera },
  images,
  onCameraChanged,
  onMapIdle,
  settings,
  'aria-label': label,
  children,
  ...props
}: MapViewProps & { settings: MapSettings }) {
  const sdkCamera = useRef<SdkCamera>(null);
  const size = useRef({ width: 0, height: 0 });
  /**
   * Whether the last move was the user's. On Android, `isGestureActive` is false for the zoom of a double tap and while
   * the map still moves after a fling, so a touch counts too.
   */
  const isMovedByHand = useRef(false);
  const [hasRendered, setHasRendered] = useState(false);
  const [hasStyle, setHasStyle] = useState(false);
  const redraws = useRedraws(hasStyle);

  const usualDuration = camera.animationDuration;
  // The ref stays null until the first frame: before, the map has no size, which `fitBounds` needs.
  useImperativeHandle<MapCameraHandle | null, MapCameraHandle | null>(cameraRef, () => {
    const setCamera: MapCameraHandle['setCamera'] = (stop) => {
      isMovedByHand.current = false;
      sdkCamera.current?.setCamera(stop);
    };
    return hasRendered
      ? {
          // The native `fitBounds` keeps its padding in the camera, and adds it to the padding of the next call.
          fitBounds: (corner, opposite, padding = 0, duration = usualDuration) =>
            setCamera({
              ...fitArea(corner, opposite, size.current, padding),
              animationMode: 'easeTo',
              animationDuration: duration,
            }),
          setCamera,
        }
      : null;
  }, [hasRendered, usualDuration]);

  const handleCameraChanged = (state: MapState) => {
    if (state.gestures.isGestureActive) isMovedByHand.current = true;
    onCameraChanged?.({ ...readCamera(state), isGesture: isMovedByHand.current });
  };
  const handleFrame = hasRendered ? undefined : () => setHasRendered(true);
  const handleMapIdle = (state: MapState) => {
    isMovedByHand.current = false;
    onMapIdle?.({ ...readCamera(state), isGesture: false });
  };

  return (
    <View
      style={StyleSheet.absoluteFill}
      onLayout={({ nativeEvent }) => {
        size.current = nativeEvent.layout;
      }}
    >
      <SdkMapView
        ref={ref as Ref<SdkMapView>}
        style={StyleSheet.absoluteFill}
        accessibilityLabel={label}
        logoEnabled={false}
        attributionEnabled={false}
        compassEnabled={false}
        scaleBarEnabled={false}
        pitchEnabled={false}
        rotateEnabled={false}
        {...(typeof mapStyle === 'string'
          ? { styleURL: mapStyle }
          : { styleJSON: JSON.stringify(withHostedLetters(mapStyle, settings)) })}
        // Pass a handler only if it is needed: without one, the native view sends no event for each frame.
        onCameraChanged={onCameraChanged && handleCameraChanged}
        onDidFinishRenderingFrame={handleFrame}
        // Android reports frames only through this event. iOS sends it only once all tiles have loaded.
        onDidFinishRenderingFrameFully={handleFrame}
        onMapIdle={handleMapIdle}
        onDidFinishLoadingStyle={() => setHasStyle(true)}
        onTouchStart={() => {
          isMovedByHand.current = true;
        }}
        {...props}
      >
        <Camera
          ref={sdkCamera}
          defaultSettings={{ centerCoordinate, zoomLevel }}
          animationMode="flyTo"
          {...camera}
        />
        <Images images={images} />
        <RedrawContext value={redraws}>{children}</RedrawContext>
      </SdkMapView>
    </View>
  );
}

function useRedraws(hasStyle: boolean): number {
  const [redraws, setRedraws] = useState(0);
  useEffect(() => {
    if (!hasStyle) return undefined;
    const timers = REDRAW_TIMES.map((time, index) => setTimeout(() => setRedraws(index + 1), time));
    return () => timers.forEach(clearTimeout);
  }, [hasStyle]);
  return redraws;
}

function readCamera({ properties: { bounds, zoom } }: MapState): Omit<CameraState, 'isGesture'> {
  return { bounds: [bounds.ne, bounds.sw] as CameraState['bounds'], zoom };
}

function ShapeLayer({ sourceId, shape, layer, aboveLayerId, onPress }: ShapeLayerProps) {
  const redraws = useContext(RedrawContext);
  // The map draws a shape again only if the shape has changed: change a member that has no meaning.
  const drawnShape = layer.type === 'symbol' ? { ...shape, redraws } : shape;
  return (
    <ShapeSource
      id={sourceId}
      shape={drawnShape}
      hitbox={HITBOX}
      onPress={onPress && (({ features: [feature] }) => feature && onPress(feature))}
    >
      {renderLayer(layer.type, { id: layer.id, aboveLayerID: aboveLayerId, style: toSdkStyle(layer) })}
    </ShapeSource>
  );
}

function renderLayer(
  type: ShapeLayerProps['layer']['type'],
  props: { id: string; aboveLayerID?: string; style: object },
) {
  switch (type) {
    case 'symbol':
      return <SymbolLayer {...props} />;
    case 'line':
      return <LineLayer {...props} />;
    case 'fill':
      return <FillLayer {...props} />;
    case 'circle':
      return <CircleLayer {...props} />;
  }
}
