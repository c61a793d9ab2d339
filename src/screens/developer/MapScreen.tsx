import { Button } from '@/components/buttons/Button';
import { MapFontsFamily, MapImage } from '@/components/map/constants';
import { Map } from '@/components/map/Map';
import { MapPins } from '@/components/map/MapPins';
import { RidePointsAndPath } from '@/components/map/RidePointsAndPath';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { useTheme } from '@/components/theme/useTheme';
import type { MapCameraHandle } from '@/platform/map/types';
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { GalleryScreen } from './GalleryScreen';

const PINS = [
  { icon: MapImage.RidePin, label: '45€', position: [4.8357, 45.764] },
  { icon: MapImage.SeenRidePin, label: '120.50€', position: [-0.5792, 44.8378] },
  { icon: MapImage.RidePinCluster, label: '12', position: [2.3522, 48.8566] },
] as const;

const SHAPE: GeoJSON.FeatureCollection<GeoJSON.Point> = {
  type: 'FeatureCollection',
  features: PINS.map(({ position, ...properties }) => ({
    type: 'Feature',
    geometry: { type: 'Point', coordinates: [...position] },
    properties,
  })),
};

const WAYPOINTS = [
  { lng: -1.5536, lat: 47.2184 },
  { lng: 5.3698, lat: 43.2965 },
] satisfies Parameters<typeof RidePointsAndPath>[0]['waypoints'];

/** A ride that exists in the sandbox. */
const RIDE_ID = 1001;

export function MapScreen() {
  const { colors } = useTheme();
  const navigation = useNavigation();
  const camera = useRef<MapCameraHandle>(null);
  const [pressed, setPressed] = useState('');
  const [mover, setMover] = useState('');

  return (
    <GalleryScreen title="Map" scrolls={false}>
      <Box flex={1} borderRadius="m" overflow="hidden">
        <Map
          cameraRef={camera}
          cameraProps={{ centerCoordinate: [2.4, 46.4] }}
          onCameraChanged={({ isGesture }) => setMover(isGesture ? 'hand' : 'app')}
        >
          <RidePointsAndPath waypoints={WAYPOINTS} shortestPath={{ geometry: '' }} />
          <MapPins
            sourceId="gallery_source"
            shape={SHAPE}
            layer={{
              id: 'gallery_layer',
              type: 'symbol',
              layout: {
                'icon-image': ['get', 'icon'],
                'icon-size': 0.25,
                'icon-allow-overlap': true,
                'text-field': ['get', 'label'],
                'text-font': Object.values(MapFontsFamily),
                'text-size': 14,
                'text-allow-overlap': true,
                // The image of a cluster has an icon: move the count beside it.
                'text-offset': [
                  'match',
                  ['get', 'icon'],
                  MapImage.RidePinCluster,
                  ['literal', [-0.7, 0]],
                  ['literal', [0, 0]],
                ],
              },
              paint: {
                'text-color': colors.mapRidePinText,
              },
            }}
            describePin={({ properties }) => ({ name: properties?.label, width: 70 })}
            onPress={({ properties }) => setPressed(properties?.label)}
          />
        </Map>
      </Box>
      <Text marginVertical="m">{`Pressed: ${pressed}. Moved by: ${mover}.`}</Text>
      <Box flexDirection="row" gap="s">
        <Button flex={1} onPress={() => camera.current?.fitBounds([-4.5, 51], [8, 42.5], [20, 40, 20, 40])}>
          France
        </Button>
        <Button flex={1} onPress={() => navigation.navigate('RideItinerary', { rideId: RIDE_ID })}>
          Itinerary
        </Button>
      </Box>
    </GalleryScreen>
  );
}
