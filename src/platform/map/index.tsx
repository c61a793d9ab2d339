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
import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { toSdkStyle, withHostedLetters } from './toSdkStyle';
import type {
  CameraState,
  MapCameraHandle,
  MapLibrary,
  MapSettings,
  MapViewProps,
  ShapeLayerProps,
} from './types';

/** Only what lies under the finger itself counts as pressed. */
const HITBOX = { width: 0, height: 0 };

export function createMapLibrary(settings: MapSettings): MapLibrary {
  void setAccessToken(settings.token);
  setTelemetryEnabled?.(false);
  return { MapView: (props) => <MapView {...props} settings={settings} />, ShapeLayer };
}

/** The library's own view does what our handle promises; it is only less exact about what a position is. */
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
  /** Android forgets whose movement it is when the finger leaves a map that it has flung. */
  const isMovedByHand = useRef(false);

  useImperativeHandle(cameraRef, (): MapCameraHandle => {
    const takeOver = () => {
      isMovedByHand.current = false;
      return sdkCamera.current;
    };
    return {
      fitBounds: (...place) => takeOver()?.fitBounds(...place),
      setCamera: (stop) => takeOver()?.setCamera(stop),
    };
  }, []);

  const tellMoving = (state: MapState) => {
    if (state.gestures.isGestureActive) isMovedByHand.current = true;
    onCameraChanged?.({ ...readCamera(state), isGesture: isMovedByHand.current });
  };
  const tellResting = (state: MapState) => {
    isMovedByHand.current = false;
    onMapIdle?.({ ...readCamera(state), isGesture: false });
  };

  return (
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
      // Each movement costs a message from the system.
      onCameraChanged={onCameraChanged && tellMoving}
      onMapIdle={tellResting}
      {...props}
    >
      <Camera
        ref={sdkCamera}
        defaultSettings={{ centerCoordinate, zoomLevel }}
        animationMode="flyTo"
        {...camera}
      />
      <Images images={images} />
      {children}
    </SdkMapView>
  );
}

function readCamera({ properties: { bounds, zoom } }: MapState): Omit<CameraState, 'isGesture'> {
  return { bounds: [bounds.ne, bounds.sw] as CameraState['bounds'], zoom };
}

function ShapeLayer({ sourceId, shape, layer, aboveLayerId, onPress }: ShapeLayerProps) {
  return (
    <ShapeSource
      id={sourceId}
      shape={shape}
      hitbox={HITBOX}
      onPress={onPress && (({ features: [feature] }) => feature && onPress(feature))}
    >
      {drawLayer(layer.type, { id: layer.id, aboveLayerID: aboveLayerId, style: toSdkStyle(layer) })}
    </ShapeSource>
  );
}

function drawLayer(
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
