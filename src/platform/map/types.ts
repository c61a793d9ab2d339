import type {
  CircleLayerSpecification,
  FillLayerSpecification,
  LineLayerSpecification,
  StyleSpecification,
  SymbolLayerSpecification,
} from 'maplibre-gl';
import type { ComponentType, ReactNode, Ref } from 'react';
import type { ImageSourcePropType } from 'react-native';

export type Position = [longitude: number, latitude: number];
/** What a map shows. */
export type Bounds = [northEast: Position, southWest: Position];

/** The camera's place. Zoom counts tiles of 512 points. */
export interface CameraState {
  bounds: Bounds;
  zoom: number;
  /** Whether a user's hand or key moves the map. When the app does, it is none. */
  isGesture: boolean;
}

export interface MapViewHandle {
  getVisibleBounds(): Promise<Bounds>;
}

export interface MapCameraHandle {
  /** Shows the whole box between two opposite corners. Paddings: all around, or top, right, bottom and left. */
  fitBounds(corner: Position, opposite: Position, padding?: number | number[], duration?: number): void;
  setCamera(stop: {
    centerCoordinate: Position;
    zoomLevel: number;
    animationMode?: 'flyTo' | 'easeTo';
    animationDuration?: number;
  }): void;
}

export interface CameraSettings {
  /** Where the map opens. */
  centerCoordinate: Position;
  zoomLevel: number;
  /** How long the camera's moves take unless they say so themselves. */
  animationDuration: number;
}

export interface MapViewProps {
  ref?: Ref<MapViewHandle>;
  cameraRef?: Ref<MapCameraHandle>;
  /** The address of a hosted style, or a style. */
  mapStyle: string | StyleSpecification;
  camera: CameraSettings;
  /** By the names that layers call them. One pixel of theirs is one point, times the layer's icon size. */
  images: Record<string, ImageSourcePropType>;
  onDidFinishLoadingMap?: () => void;
  /** While the map moves, at every picture. */
  onCameraChanged?: (state: CameraState) => void;
  /** Once it rests. */
  onMapIdle?: (state: CameraState) => void;
  'aria-label'?: string;
  children?: ReactNode;
}

type OwnSource<Layer> = Omit<Layer, 'source' | 'source-layer'>;

/** How to draw a shape, in the style language that phones and browsers share. */
export type ShapeLayerStyle =
  | OwnSource<SymbolLayerSpecification>
  | OwnSource<LineLayerSpecification>
  | OwnSource<FillLayerSpecification>
  | OwnSource<CircleLayerSpecification>;

export interface ShapeLayerProps {
  sourceId: string;
  shape: GeoJSON.Feature | GeoJSON.FeatureCollection;
  layer: ShapeLayerStyle;
  /** Instead of on top of everything drawn before. */
  aboveLayerId?: string;
  /** Takes the topmost feature under the finger; what the layers below would do with the press is not done. */
  onPress?: (feature: GeoJSON.Feature) => void;
}

export interface MapLibrary {
  MapView: ComponentType<MapViewProps>;
  /** A shape on the map, drawn in one way. Goes into a `MapView`. */
  ShapeLayer: ComponentType<ShapeLayerProps>;
}

export interface MapSettings {
  /** Of the service that hosts the styles. */
  token: string;
  apiUrl: string;
}
