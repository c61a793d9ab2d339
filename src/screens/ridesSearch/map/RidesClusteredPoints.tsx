import type { Ride } from '@/api/records/ride';
import { MapFontsFamily, MapImage } from '@/components/map/constants';
import { MapPins } from '@/components/map/MapPins';
import { useTheme } from '@/components/theme/useTheme';
import { useApplicationStore } from '@/core/applicationStore';
import type { SeenRides } from '@/core/store/ridesSlice';
import { useTranslation } from '@/i18n/useTranslation';
import type { ShapeLayerStyle } from '@/platform/map/types';
import { useCurrentUserId } from '@/session/useCurrentUser';
import { useIsFocused } from '@react-navigation/native';
import type { SymbolLayerSpecification } from 'maplibre-gl';
import { useState } from 'react';
import { useRidesSearchDataContext } from '../results/RidesSearchDataContext';
import { useRidesSearchStore } from '../store/useRidesSearchStore';
import { getClusteredAndSingleRides, type RidesCluster } from './ridesClusters';
import { getRidesClustersGeoJson, getRidesSinglePointsGeoJson } from './ridesPins';
import { useIsMapCovered } from './useIsMapCovered';

const NO_PINS: GeoJSON.FeatureCollection<GeoJSON.Point> = { type: 'FeatureCollection', features: [] };

/** The images of the pins are four times their size on the map. */
const PIN_LAYOUT = {
  'icon-size': 0.25,
  'icon-allow-overlap': true,
  'icon-ignore-placement': true,
  'text-font': Object.values(MapFontsFamily),
  'text-size': 14,
  'text-allow-overlap': true,
  'text-ignore-placement': true,
  'symbol-sort-key': ['get', 'index'],
} satisfies SymbolLayerSpecification['layout'];

const CLUSTERS_LAYER = {
  id: 'rides-clusters-layer',
  type: 'symbol',
  layout: {
    ...PIN_LAYOUT,
    'icon-image': MapImage.RidePinCluster,
    'text-field': ['to-string', ['get', 'length']],
  },
  paint: { 'icon-translate': [0, -2], 'text-translate': [-8, -2] },
} satisfies ShapeLayerStyle;

const SINGLE_POINTS_LAYER = {
  id: 'rides_single_points_not_focused',
  type: 'symbol',
  layout: {
    ...PIN_LAYOUT,
    'icon-image': ['get', 'icon'],
    'text-field': ['get', 'formattedRiderPrice'],
  },
  paint: {
    'icon-translate': [0, -2],
    'text-translate': [0, -2],
    'text-color': ['get', 'textColor'],
  },
} satisfies ShapeLayerStyle;

const PIN_WIDTH = 70;

interface RidesClusteredPointsProps {
  /** Called with the rides of the pressed pin. */
  onPress: (rides: Ride[]) => void;
}

/** Draws pins at the pickup places of the rides. The pins are hidden while a ride is focused. */
export function RidesClusteredPoints({ onPress }: RidesClusteredPointsProps) {
  const rides = useOnceInSight(useRidesSearchDataContext().rides);
  const seenRides = useOnceInSight(useApplicationStore((state) => state.seenRides));
  const userId = useCurrentUserId();
  const { single, clustered } = getClusteredAndSingleRides({ rides, seenRides, userId });
  return (
    <>
      <RidesClustersPoints clusters={clustered} onPress={onPress} />
      <RidesSinglePoints rides={single} seenRides={seenRides} onPress={onPress} />
    </>
  );
}

/**
 * Returns the value from when the map was last visible. Pins are slow to draw, so changes wait while the list or
 * another screen covers the map.
 */
function useOnceInSight<Value>(value: Value): Value {
  const isMapCovered = useIsMapCovered();
  const isInSight = useIsFocused() && !isMapCovered;
  const [drawnValue, setDrawnValue] = useState(value);
  if (isInSight && value !== drawnValue) setDrawnValue(value);
  return drawnValue;
}

function RidesClustersPoints({
  clusters,
  onPress,
}: { clusters: RidesCluster[] } & RidesClusteredPointsProps) {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'mapContent.mapView.ridesClusterModal' });
  const hasFocusedRide = useRidesSearchStore((state) => state.focusedRideInfos !== null);
  return (
    <MapPins
      sourceId="rides-clusters-source"
      shape={hasFocusedRide ? NO_PINS : getRidesClustersGeoJson(clusters)}
      layer={CLUSTERS_LAYER}
      describePin={({ properties }) => ({
        name: t('title', { count: properties?.length }),
        width: PIN_WIDTH,
      })}
      onPress={({ properties }) => {
        const cluster = clusters[properties?.index];
        if (cluster) onPress(cluster.rides);
      }}
    />
  );
}

interface RidesSinglePointsProps extends RidesClusteredPointsProps {
  rides: Ride[];
  seenRides: SeenRides;
}

function RidesSinglePoints({ rides, seenRides, onPress }: RidesSinglePointsProps) {
  const theme = useTheme();
  const userId = useCurrentUserId();
  const hasFocusedRide = useRidesSearchStore((state) => state.focusedRideInfos !== null);
  const findRide = ({ properties }: GeoJSON.Feature) => rides.find(({ id }) => id === properties?.rideId);
  return (
    <MapPins
      sourceId="rides_points_source"
      shape={hasFocusedRide ? NO_PINS : getRidesSinglePointsGeoJson({ rides, seenRides, userId, theme })}
      layer={SINGLE_POINTS_LAYER}
      describePin={(pin) => ({
        name: `${findRide(pin)?.title}, ${pin.properties?.formattedRiderPrice}`,
        width: PIN_WIDTH,
      })}
      onPress={(pin) => {
        const ride = findRide(pin);
        if (ride) onPress([ride]);
      }}
    />
  );
}
