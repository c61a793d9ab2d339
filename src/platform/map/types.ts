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
/** The visible area of a map. */
export type Bounds = [northEast: Position, southWest: Position];

/** `zoom` is for tiles of 512 points. */
export interface CameraState {
  bounds: Bounds;
  zoom: number;
  /** Whether the user moves the map, not the app. */
  isGesture: boolean;
}

export interface MapViewHandle {
  getVisibleBounds(): Promise<Bounds>;
}

export interface MapCameraHandle {
  /** Shows the area between two opposite corners. `padding` is for all sides, or for top, right, bottom and left. */
  fitBounds(corner: Position, opposite: Position, padding?: number | number[], duration?: number): void;
  setCamera(stop: {
    centerCoordinate: Position;
    zoomLevel: number;
    animationMode?: 'flyTo' | 'easeTo';
    animationDuration?: number;
  }): void;
}

export interface CameraSettings {
  /** The initial position. */
  centerCoordinate: Position;
  zoomLevel: number;
  /** The default duration of camera moves, in milliseconds. */
  animationDuration: number;
}

export interface MapViewProps {
  ref?: Ref<MapViewHandle>;
  cameraRef?: Ref<MapCameraHandle>;
  /** The URL of a hosted style, or a style. */
  mapStyle: string | StyleSpecification;
  camera: CameraSettings;
  /** Images by the names that layers use. One pixel is one point, times the layer's "icon-size". */
  images: Record<string, ImageSourcePropType>;
  onDidFinishLoadingMap?: () => void;
  /** Called at each frame while the map moves. */
  onCameraChanged?: (state: CameraState) => void;
  /** Called when the map has stopped moving. */
  onMapIdle?: (state: CameraState) => void;
  'aria-label'?: string;
  children?: ReactNode;
}

type OwnSource<Layer> = Omit<Layer, 'source' | 'source-layer'>;

/** A layer in the style language of the map, without its source. */
export type ShapeLayerStyle =
  | OwnSource<SymbolLayerSpecification>
  | OwnSource<LineLayerSpecification>
  | OwnSource<FillLayerSpecification>
  | OwnSource<CircleLayerSpecification>;

export interface ShapeLayerProps {
  sourceId: string;
  shape: GeoJSON.Feature | GeoJSON.FeatureCollection;
  layer: ShapeLayerStyle;
  /** The layer to place this one above. By default, it is placed above all existing layers. */
  aboveLayerId?: string;
  /** Called with the topmost feature at the touched point. Layers below do not get the press. */
  onPress?: (feature: GeoJSON.Feature) => void;
}

export interface MapLibrary {
  MapView: ComponentType<MapViewProps>;
  /** Renders a shape on the map, as a child of `MapView`. */
  ShapeLayer: ComponentType<ShapeLayerProps>;
}

export interface MapSettings {
  /** The access token of the service that hosts the styles. */
  token: string;
  apiUrl: string;
}
