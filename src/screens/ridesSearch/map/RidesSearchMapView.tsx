import type { Ride } from '@/api/records/ride';
import { getFromToWaypointsFromRide } from '@/components/map/getFromToWaypointsFromRide';
import { Map } from '@/components/map/Map';
import { MapboxGL } from '@/components/map/MapboxGL';
import { RidePointsAndPath } from '@/components/map/RidePointsAndPath';
import { useTheme } from '@/components/theme/useTheme';
import type { CameraState, Position } from '@/platform/map/types';
import { useEffect, useRef, useState } from 'react';
import { useRidesSearchStore } from '../store/useRidesSearchStore';
import { FocusCurrentLocationButton } from './FocusCurrentLocationButton';
import { ManageBounds } from './ManageBounds';
import { QueriesLocationsElements, QueryRoutePoints } from './QueriesLocationsElements';
import { toPointFeature } from './queryRouteGeoJson';
import { RidesClusteredPoints } from './RidesClusteredPoints';
import { RidesClusterModal } from './RidesClusterModal';
import { useWatchPosition } from './useWatchPosition';

/** How long the map must rest before its area is searched, in milliseconds. */
const QUIET_TIME = 250;

export function RidesSearchMapView({ onLoad }: { onLoad: () => void }) {
  const { searchType, isAroundUser, mapViewRef, setMapViewRef, setCameraRef, focusRide } =
    useRidesSearchStore((state) => ({
      searchType: state.searchType,
      isAroundUser: state.mainQueries?.fromLocation?.isCurrentLocation === true,
      mapViewRef: state.mapViewRef,
      setMapViewRef: state.setMapViewRef,
      setCameraRef: state.setCameraRef,
      focusRide: state.focusRide,
    }));
  const [ridesOfPin, setRidesOfPin] = useState<Ride[]>([]);
  const [isLocated, setIsLocated] = useState(false);
  const position = useWatchPosition(isLocated || isAroundUser);

  const openPin = async (rides: Ride[]) => {
    const bounds = await mapViewRef?.getVisibleBounds().catch(() => undefined);
    const [ride] = rides;
    if (!ride) return;
    const isInCluster = rides.length > 1;
    if (isInCluster) setRidesOfPin(rides);
    focusRide({ isInCluster, ride, bounds });
  };

  return (
    <>
      <Map
        ref={setMapViewRef}
        cameraRef={setCameraRef}
        onDidFinishLoadingMap={onLoad}
        onCameraChanged={useSearchOfMovedMap()}
      >
        <UserLocationIndicator position={position} />
        <QueriesLocationsElements />
        <FocusedRideElements />
        <QueryRoutePoints />
        <RidesClusteredPoints onPress={(rides) => void openPin(rides)} />
      </Map>
      {searchType === 'rides' && <FocusCurrentLocationButton onLocated={() => setIsLocated(true)} />}
      <ManageBounds />
      <RidesClusterModal rides={ridesOfPin} />
    </>
  );
}

/** Searches the area to which the user has moved the map. Camera moves by the app start no search. */
function useSearchOfMovedMap() {
  const setCurrentSearchBounds = useRidesSearchStore((state) => state.setCurrentSearchBounds);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return ({ bounds, isGesture }: CameraState) => {
    clearTimeout(timer.current);
    if (isGesture) timer.current = setTimeout(() => setCurrentSearchBounds(bounds), QUIET_TIME);
  };
}

function UserLocationIndicator({ position }: { position: Position | null }) {
  const { colors } = useTheme();
  return (
    <MapboxGL.ShapeLayer
      sourceId="user-location-source"
      shape={{ type: 'FeatureCollection', features: position ? [toPointFeature(position)] : [] }}
      layer={{
        id: 'user-location-layer',
        type: 'circle',
        paint: {
          'circle-radius': 6,
          'circle-color': colors.userLocationIndicatorBackground,
          'circle-stroke-color': colors.userLocationIndicatorBorder,
          'circle-stroke-width': 2,
        },
      }}
    />
  );
}

function FocusedRideElements() {
  const { ride, shortestPath } = useRidesSearchStore((state) => ({
    ride: state.focusedRideInfos?.ride,
    shortestPath: state.focusedRideShortestPath,
  }));
  return <RidePointsAndPath waypoints={getFromToWaypointsFromRide(ride)} shortestPath={shortestPath} />;
}
