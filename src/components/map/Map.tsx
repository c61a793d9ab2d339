import { ENVIRONMENT_VARIABLES } from '@/core/settings';
import type { Bounds, CameraSettings, MapViewProps } from '@/platform/map/types';
import { useEffect, useState } from 'react';
import { ACCESSIBILITY_NAMES } from '../accessibilityNames';
import { Box } from '../primitives/Box';
import {
  ANIMATION_DURATION,
  DEFAULT_CENTER_COORDINATES,
  DEFAULT_IMAGES,
  DEFAULT_ZOOM_LEVEL,
  type MapImage,
} from './constants';
import { MapboxGL } from './MapboxGL';
import { MAP_IMAGES } from './mapImages';
import { type PinsBySource, SetPinsContext } from './MapPins';
import { PinButtons } from './PinButtons';

const { mapStyleUrl: MAPVIEW_STYLE_URL, mapboxToken, isDev } = ENVIRONMENT_VARIABLES;

const CAMERA: CameraSettings = {
  centerCoordinate: DEFAULT_CENTER_COORDINATES,
  zoomLevel: DEFAULT_ZOOM_LEVEL,
  maxZoomLevel: 17,
  animationDuration: ANIMATION_DURATION,
};

export interface MapProps extends Omit<MapViewProps, 'mapStyle' | 'camera' | 'images'> {
  /** Takes the place of the usual settings, one by one. */
  cameraProps?: Partial<CameraSettings>;
  /** The pictures that the layers need. */
  images?: readonly MapImage[];
}

/** Every map of the app. Fills its parent; what is drawn on it are its children. */
export function Map({ cameraProps, images = DEFAULT_IMAGES, onMapIdle, children, ...props }: MapProps) {
  const mapStyle = useMapStyle();
  const [bounds, setBounds] = useState<Bounds>();
  const [pins, setPins] = useState<PinsBySource>({});

  return (
    <Box flex={1} backgroundColor="mapWater">
      {mapStyle && (
        <SetPinsContext value={setPins}>
          <MapboxGL.MapView
            aria-label={ACCESSIBILITY_NAMES.map}
            mapStyle={mapStyle}
            camera={{ ...CAMERA, ...cameraProps }}
            images={Object.fromEntries(images.map((id) => [id, MAP_IMAGES[id]]))}
            onMapIdle={(state) => {
              setBounds(state.bounds);
              onMapIdle?.(state);
            }}
            {...props}
          >
            {children}
          </MapboxGL.MapView>
        </SetPinsContext>
      )}
      {bounds && <PinButtons pins={Object.values(pins).flat()} bounds={bounds} />}
    </Box>
  );
}

/** The operator's own style at the map service, or the app's, which loads when it is needed. */
function useMapStyle() {
  const isHosted = Boolean(MAPVIEW_STYLE_URL && mapboxToken && !isDev);
  const [mapStyle, setMapStyle] = useState<MapViewProps['mapStyle'] | null>(
    isHosted ? MAPVIEW_STYLE_URL : null,
  );
  useEffect(() => {
    if (!isHosted) void import('./ownMapStyle').then(({ OWN_MAP_STYLE }) => setMapStyle(OWN_MAP_STYLE));
  }, [isHosted]);
  return mapStyle;
}
