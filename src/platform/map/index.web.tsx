import type { GeoJSONSource, Map as BrowserMap, MapMouseEvent } from 'maplibre-gl';
import {
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { createRequestTransform } from './hostedAddresses';
import { addLabelledPicture, joinLabels } from './labelledPictures';
import type {
  Bounds,
  CameraState,
  MapCameraHandle,
  MapLibrary,
  MapSettings,
  MapViewHandle,
  MapViewProps,
  Position,
  ShapeLayerProps,
} from './types';

const NOTHING: GeoJSON.FeatureCollection = { type: 'FeatureCollection', features: [] };

type PressHandlers = Map<string, (featureIndex: number) => void>;

const MapContext = createContext<{ map: BrowserMap; pressHandlers: PressHandlers } | null>(null);

export function createMapLibrary(settings: MapSettings): MapLibrary {
  const transformRequest = createRequestTransform(settings);
  return { MapView: (props) => <MapView {...props} transformRequest={transformRequest} />, ShapeLayer };
}

/** The map library is large, so it is loaded when the first map mounts. */
const loadLibrary = () => import('maplibre-gl');

function MapView({
  ref,
  cameraRef,
  mapStyle,
  camera,
  images,
  onDidFinishLoadingMap,
  onCameraChanged,
  onMapIdle,
  transformRequest,
  'aria-label': label = '',
  children,
}: MapViewProps & { transformRequest: ReturnType<typeof createRequestTransform> }) {
  const container = useRef<View>(null);
  const [map, setMap] = useState<BrowserMap | null>(null);
  const [isStyled, setIsStyled] = useState(false);
  const [pressHandlers] = useState<PressHandlers>(() => new Map());

  const open = useEffectEvent((library: typeof import('maplibre-gl')) => {
    const newMap = new library.Map({
      // In browsers, the ref of a `View` is its DOM element.
      container: container.current as unknown as HTMLElement,
      style: mapStyle,
      center: camera.centerCoordinate,
      zoom: camera.zoomLevel,
      attributionControl: false,
      boxZoom: false,
      dragRotate: false,
      pitchWithRotate: false,
      touchPitch: false,
      transformRequest,
      locale: { 'Map.Title': label },
    });
    newMap.touchZoomRotate.disableRotation();
    newMap.keyboard.disableRotation();
    // Set these styles instead of loading the library's style sheet: the map needs no others.
    Object.assign(newMap.getCanvas().style, { position: 'absolute', touchAction: 'none', cursor: 'grab' });
    // Attach the map to its canvas for browser tests, which read the rendered features from it.
    Object.assign(newMap.getCanvas(), { map: newMap });
    return newMap;
  });
  const addAllImages = useEffectEvent((newMap: BrowserMap) => addImages(newMap, images));
  const handleLoaded = useEffectEvent(() => onDidFinishLoadingMap?.());
  const handleCameraChanged = useEffectEvent((state: CameraState) => onCameraChanged?.(state));
  const handleMapIdle = useEffectEvent((state: CameraState) => onMapIdle?.(state));

  useEffect(() => {
    let newMap: BrowserMap | undefined;
    let isGone = false;
    void loadLibrary().then((library) => {
      if (isGone) return;
      const opened = open(library);
      newMap = opened;
      setMap(opened);
      opened.once('style.load', () => void addAllImages(opened).then(() => !isGone && setIsStyled(true)));
      opened.on('styleimagemissing', ({ id }) => addLabelledPicture(opened, id));
      opened.once('load', () => handleLoaded());
      opened.on('move', ({ originalEvent }) => {
        // Check `isZooming` too: a single notch of the mouse wheel moves the map without an `originalEvent`.
        const isGesture = Boolean(originalEvent) || opened.scrollZoom.isZooming();
        handleCameraChanged(readCamera(opened, isGesture));
      });
      opened.on('idle', () => handleMapIdle(readCamera(opened, false)));
      opened.on('click', (event) => pressTopFeature(event, pressHandlers));
      opened.on('mousemove', (event) => showHand(event, pressHandlers));
    });
    return () => {
      isGone = true;
      newMap?.remove();
    };
  }, [pressHandlers]);

  // The refs stay null until the map is ready, so that callers can use them without further checks.
  useImperativeHandle<MapViewHandle | null, MapViewHandle | null>(
    ref,
    () => map && { getVisibleBounds: async () => readBounds(map) },
    [map],
  );
  useImperativeHandle<MapCameraHandle | null, MapCameraHandle | null>(
    cameraRef,
    () => map && createCameraHandle(map, camera.animationDuration),
    [map, camera.animationDuration],
  );

  return (
    // Resize the map here: one that was created on a hidden screen does not measure itself when the screen shows.
    <View ref={container} style={styles.map} onLayout={() => map?.resize()}>
      {map && isStyled && <MapContext value={{ map, pressHandlers }}>{children}</MapContext>}
    </View>
  );
}

/** Adds all images that can be loaded. */
async function addImages(map: BrowserMap, images: MapViewProps['images']): Promise<void> {
  await Promise.allSettled(
    Object.entries(images).map(async ([name, source]) => {
      const { data } = await map.loadImage(getAddress(source));
      map.addImage(name, data);
    }),
  );
}

function findPressable({ target, point }: MapMouseEvent, pressHandlers: PressHandlers) {
  return target.queryRenderedFeatures(point, { layers: [...pressHandlers.keys()] });
}

function pressTopFeature(event: MapMouseEvent, pressHandlers: PressHandlers): void {
  const [top] = findPressable(event, pressHandlers);
  if (top) pressHandlers.get(top.layer.id)?.(Number(top.id));
}

function showHand(event: MapMouseEvent, pressHandlers: PressHandlers): void {
  if (event.originalEvent.buttons) return;
  const isOverPressable = findPressable(event, pressHandlers).length > 0;
  event.target.getCanvas().style.cursor = isOverPressable ? 'pointer' : 'grab';
}

function createCameraHandle(map: BrowserMap, usualDuration: number): MapCameraHandle {
  return {
    fitBounds: (corner, opposite, padding = 0, duration = usualDuration) => {
      const [top = 0, right = top, bottom = top, left = right] = [padding].flat();
      map.fitBounds(sortCorners(corner, opposite), { padding: { top, right, bottom, left }, duration });
    },
    setCamera: ({ centerCoordinate, zoomLevel, animationMode, animationDuration = usualDuration }) => {
      const stop = { center: centerCoordinate, zoom: zoomLevel, duration: animationDuration };
      if (animationMode === 'easeTo') map.easeTo(stop);
      else map.flyTo(stop);
    },
  };
}

/** Returns the south-west and the north-east corner. */
function sortCorners([x, y]: Position, [otherX, otherY]: Position): [Position, Position] {
  return [
    [Math.min(x, otherX), Math.min(y, otherY)],
    [Math.max(x, otherX), Math.max(y, otherY)],
  ];
}

function readCamera(map: BrowserMap, isGesture: boolean): CameraState {
  return { bounds: readBounds(map), zoom: map.getZoom(), isGesture };
}

function readBounds(map: BrowserMap): Bounds {
  const bounds = map.getBounds();
  return [bounds.getNorthEast().toArray(), bounds.getSouthWest().toArray()];
}

/** Returns the URL of an image: on the web, the bundler's asset is a URL, or an object with a `uri`. */
function getAddress(source: ImageSourcePropType): string {
  return typeof source === 'object' && 'uri' in source ? String(source.uri) : String(source);
}

function ShapeLayer({ sourceId, shape, layer: givenLayer, aboveLayerId, onPress }: ShapeLayerProps) {
  const context = useContext(MapContext);
  if (!context) throw new Error('ShapeLayer is not inside a MapView');
  const { map, pressHandlers } = context;
  const layer = joinLabels(givenLayer);

  const add = useEffectEvent(() => {
    // The map changes the properties of features. Generated IDs are indexes into `shape`, where the original of a
    // pressed feature is.
    map.addSource(sourceId, { type: 'geojson', data: NOTHING, generateId: true });
    const order = map.getLayersOrder();
    const layerAbove = aboveLayerId && order[order.indexOf(aboveLayerId) + 1];
    map.addLayer({ ...layer, source: sourceId }, layerAbove);
  });
  const press = useEffectEvent((featureIndex: number) => {
    const feature = toCollection(shape).features[featureIndex];
    if (feature) onPress?.(feature);
  });

  // Use a layout effect: it is cleaned up before the effect of `MapView`, which removes the map.
  useLayoutEffect(() => {
    add();
    return () => {
      map.removeLayer(layer.id);
      map.removeSource(sourceId);
    };
  }, [map, sourceId, layer.id]);

  useEffect(() => {
    map.getSource<GeoJSONSource>(sourceId)?.setData(toCollection(shape));
  }, [map, sourceId, shape]);

  useEffect(() => {
    for (const [name, value] of Object.entries(layer.layout ?? {}))
      map.setLayoutProperty(layer.id, name, value);
    for (const [name, value] of Object.entries(layer.paint ?? {}))
      map.setPaintProperty(layer.id, name, value);
  }, [map, layer]);

  const isPressable = Boolean(onPress);
  useEffect(() => {
    if (!isPressable) return undefined;
    pressHandlers.set(layer.id, (featureIndex) => press(featureIndex));
    return () => void pressHandlers.delete(layer.id);
  }, [pressHandlers, layer.id, isPressable]);

  return null;
}

function toCollection(shape: ShapeLayerProps['shape']): GeoJSON.FeatureCollection {
  return shape.type === 'FeatureCollection' ? shape : { type: 'FeatureCollection', features: [shape] };
}

const styles = StyleSheet.create({ map: { ...StyleSheet.absoluteFill, overflow: 'hidden' } });
