import type { Ride } from '@/api/records/ride';
import type { Waypoints } from '@/queries/useShortestPath';

/** The places of pick-up and delivery, or null if one is unknown. A coordinate of 0 means unknown. */
export function getFromToWaypointsFromRide(
  ride: Pick<Ride, 'from_lng' | 'from_lat' | 'to_lng' | 'to_lat'> | null | undefined,
): Waypoints | null {
  if (!ride?.from_lng || !ride.from_lat || !ride.to_lng || !ride.to_lat) return null;
  return [
    { lng: ride.from_lng, lat: ride.from_lat },
    { lng: ride.to_lng, lat: ride.to_lat },
  ];
}
