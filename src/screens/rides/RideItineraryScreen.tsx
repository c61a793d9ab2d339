import type { RouteOf } from '@/app/routes';
import { MapImage } from '@/components/map/constants';
import { getFromToWaypointsFromRide } from '@/components/map/getFromToWaypointsFromRide';
import { Map } from '@/components/map/Map';
import { MapGoBackButton } from '@/components/map/MapGoBackButton';
import { RidePointsAndPath } from '@/components/map/RidePointsAndPath';
import { showPlaces } from '@/components/map/showPlaces';
import { Box } from '@/components/primitives/Box';
import { useTheme } from '@/components/theme/useTheme';
import type { MapCameraHandle, Position } from '@/platform/map/types';
import { operatingSystem } from '@/platform/system';
import { useRide } from '@/queries/useRide';
import { useShortestPath, type Waypoint } from '@/queries/useShortestPath';
import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

const RIDE_ITINERARY_MAP_IMAGES = [
  MapImage.DeliveryPinUp,
  MapImage.DeliveryPinDown,
  MapImage.PickupPinUp,
  MapImage.PickupPinDown,
];

/** The route of a ride on a full-screen map. */
export function RideItineraryScreen() {
  const { rideId } = useRoute<RouteOf<'RideItinerary'>>().params;
  const navigation = useNavigation();
  const { spacing } = useTheme();
  const { top } = useSafeAreaInsets();
  const { data: ride } = useRide({ rideId });
  const waypoints = getFromToWaypointsFromRide(ride);
  const { data: shortestPath } = useShortestPath({ waypoints });

  const camera = useRef<MapCameraHandle>(null);
  const [isMapLoaded, setIsMapLoaded] = useState(false);
  const [pickup, delivery] = waypoints ?? [];
  const frameRide = useEffectEvent(() => {
    if (!pickup || !delivery) return;
    showPlaces(camera.current, [toPosition(pickup), toPosition(delivery)], { padding: spacing.xxl });
  });
  // Depend on the coordinates, not on the records: a refetch must not move the map back.
  useEffect(() => {
    if (isMapLoaded) frameRide();
  }, [isMapLoaded, pickup?.lng, pickup?.lat, delivery?.lng, delivery?.lat, spacing.xxl]);

  return (
    <Box flex={1}>
      <Map
        cameraRef={camera}
        images={RIDE_ITINERARY_MAP_IMAGES}
        onDidFinishLoadingMap={() => setIsMapLoaded(true)}
      >
        <RidePointsAndPath waypoints={waypoints} shortestPath={shortestPath} />
      </Map>
      <MapGoBackButton
        position="absolute"
        left={spacing.m}
        top={operatingSystem === 'ios' ? spacing.m : top + spacing.m}
        onPress={() => navigation.goBack()}
      />
    </Box>
  );
}

function toPosition({ lng, lat }: Waypoint): Position {
  return [lng, lat];
}
