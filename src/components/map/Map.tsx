import { ENVIRONMENT_VARIABLES } from '@/core/settings';
import type { Bounds, CameraSettings, MapViewProps } from '@/platform/map/types';
import deliveryPinDown from '@assets/map/delivery-pin-down.png';
import deliveryPinUp from '@assets/map/delivery-pin-up.png';
import pickupPinDown from '@assets/map/pickup-pin-down.png';
import pickupPinUp from '@assets/map/pickup-pin-up.png';
import ridePinCluster from '@assets/map/ride-pin-cluster.png';
import ridePin from '@assets/map/ride-pin.png';
import seenRidePin from '@assets/map/seen-ride-pin.png';
import { useEffect, useState } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { ACCESSIBILITY_NAMES } from '../accessibilityNames';
import { Box } from '../primitives/Box';
import {
  ANIMATION_DURATION,
  DEFAULT_CENTER_COORDINATES,
  DEFAULT_IMAGES,
  DEFAULT_ZOOM_LEVEL,
  MapImage,
} from './constants';
import { MapboxGL } from './MapboxGL';
import { PinButtons, type PinsBySource, SetPinsContext } from './MapPins';

const { mapStyleUrl: MAPVIEW_STYLE_URL, mapboxToken, isDev } = ENVIRONMENT_VARIABLES;

const CAMERA: CameraSettings = {
  centerCoordinate: DEFAULT_CENTER_COORDINATES,
  zoomLevel: DEFAULT_ZOOM_LEVEL,
  animationDuration: ANIMATION_DURATION,
};

interface MapProps extends Omit<MapViewProps, 'mapStyle' | 'camera' | 'images'> {
  /** Overrides single settings of the camera. */
  cameraProps?: Partial<CameraSettings>;
  /** The images that the layers use. */
  images?: readonly MapImage[];
}

/** The map that all screens use. It fills its parent, and its children are layers. */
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

const loadOwnMapStyle = () => import('./ownMapStyle');

/** The hosted style of the map service, or else the app's own style, which is loaded only when a map needs it. */
function useMapStyle() {
  const isHosted = Boolean(MAPVIEW_STYLE_URL && mapboxToken && !isDev);
  const [mapStyle, setMapStyle] = useState<MapViewProps['mapStyle'] | null>(
    isHosted ? MAPVIEW_STYLE_URL : null,
  );
  useEffect(() => {
    if (!isHosted) void loadOwnMapStyle().then(({ OWN_MAP_STYLE }) => setMapStyle(OWN_MAP_STYLE));
  }, [isHosted]);
  return mapStyle;
}

const MAP_IMAGES: Record<MapImage, ImageSourcePropType> = {
  [MapImage.RidePin]: ridePin,
  [MapImage.SeenRidePin]: seenRidePin,
  [MapImage.PickupPinUp]: pickupPinUp,
  [MapImage.DeliveryPinUp]: deliveryPinUp,
  [MapImage.PickupPinDown]: pickupPinDown,
  [MapImage.DeliveryPinDown]: deliveryPinDown,
  [MapImage.RidePinCluster]: ridePinCluster,
};
