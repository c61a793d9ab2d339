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
  setConnected,
  setTelemetryEnabled,
  ShapeSource,
  SymbolLayer,
} from '@rnmapbox/maps';
import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { operatingSystem } from '../system';
import { toSdkStyle } from './toSdkStyle';
import type { CameraState, MapLibrary, MapSettings, MapViewProps, ShapeLayerProps } from './types';

/** Only what lies under the finger itself counts as pressed. */
const HITBOX = { width: 0, height: 0 };

export function createMapLibrary({ token }: MapSettings): MapLibrary {
  void setAccessToken(token);
  setTelemetryEnabled?.(false);
  if (operatingSystem === 'android') setConnected?.(true);
  return { MapView, ShapeLayer };
}

/** The library's own handles do what ours promise; it is only less exact about what a position is. */
function MapView({
  ref,
  cameraRef,
  mapStyle,
  camera: { centerCoordinate, zoomLevel, ...camera },
  images,
  onCameraChanged,
  onMapIdle,
  'aria-label': label,
  children,
  ...props
}: MapViewProps) {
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
      {...(typeof mapStyle === 'string' ? { styleURL: mapStyle } : { styleJSON: JSON.stringify(mapStyle) })}
      onCameraChanged={onCameraChanged && ((state) => onCameraChanged(toCameraState(state)))}
      onMapIdle={onMapIdle && ((state) => onMapIdle(toCameraState(state)))}
      {...props}
    >
      <Camera
        ref={cameraRef as Ref<SdkCamera>}
        defaultSettings={{ centerCoordinate, zoomLevel }}
        animationMode="flyTo"
        {...camera}
      />
      <Images images={images} />
      {children}
    </SdkMapView>
  );
}

function toCameraState({ properties: { bounds, zoom }, gestures }: MapState): CameraState {
  return {
    bounds: [bounds.ne, bounds.sw] as CameraState['bounds'],
    zoom,
    isGesture: gestures.isGestureActive,
  };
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
