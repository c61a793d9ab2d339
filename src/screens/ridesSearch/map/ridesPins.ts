import { transformPriceToFormattedPrice } from '@/api/money';
import type { Ride } from '@/api/records/ride';
import { MapImage } from '@/components/map/constants';
import { getFromToWaypointsFromRide } from '@/components/map/getFromToWaypointsFromRide';
import type { Theme } from '@/components/theme/theme';
import type { RidesCluster, RidesOfUser } from './ridesClusters';

type Pins = GeoJSON.FeatureCollection<GeoJSON.Point>;

export function getRidesClustersGeoJson(clusters: RidesCluster[]): Pins {
  return {
    type: 'FeatureCollection',
    features: clusters.map(({ id, coordinates: { lng, lat }, rides }, index) => ({
      type: 'Feature',
      id,
      geometry: { type: 'Point', coordinates: [lng, lat] },
      properties: { length: rides.length, index },
    })),
  };
}

/** Leaves out rides that lack a place. The first ride has the highest `index`, so its pin is drawn on top. */
export function getRidesSinglePointsGeoJson({
  rides,
  seenRides,
  userId,
  theme: { colors },
}: RidesOfUser & { theme: Pick<Theme, 'colors'> }): Pins {
  const seen = (userId !== undefined && seenRides[userId]) || {};
  const getPin = (ride: Ride, index: number): Pins['features'] => {
    const [pickup] = getFromToWaypointsFromRide(ride) ?? [];
    if (!pickup) return [];
    const isSeen = seen[ride.id] !== undefined;
    const properties = {
      index,
      icon: isSeen ? MapImage.SeenRidePin : MapImage.RidePin,
      textColor: isSeen ? colors.mapSeenRidePinText : colors.mapRidePinText,
      rideId: ride.id,
      formattedRiderPrice: `${transformPriceToFormattedPrice(ride.rider_price)}€`,
    };
    return [
      { type: 'Feature', geometry: { type: 'Point', coordinates: [pickup.lng, pickup.lat] }, properties },
    ];
  };
  return { type: 'FeatureCollection', features: [...rides].reverse().flatMap(getPin) };
}
