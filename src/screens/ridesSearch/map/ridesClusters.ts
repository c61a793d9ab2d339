import type { Ride } from '@/api/records/ride';
import type { SeenRides } from '@/core/store/ridesSlice';

export interface RidesOfUser {
  rides: Ride[];
  seenRides: SeenRides;
  userId?: number;
}

/** Rides with the same pickup coordinates, which share a pin. */
export interface RidesCluster {
  /** The id depends on the coordinates only, so it stays the same when the rides are grouped again. */
  id: string;
  coordinates: { lat: number; lng: number };
  rides: Ride[];
}

/** Sorts unseen rides before seen ones, then by pickup date, then by price from high to low. */
function getSortedRides({ rides, seenRides, userId }: RidesOfUser): Ride[] {
  const seen = (userId !== undefined && seenRides[userId]) || {};
  const isSeen = ({ id }: Ride) => Number(seen[id] !== undefined);
  const getPickupTime = ({ to_pickup_date: date }: Ride) => new Date(date).getTime();

  return [...rides].sort(
    (first, second) =>
      isSeen(first) - isSeen(second) ||
      getPickupTime(first) - getPickupTime(second) ||
      second.rider_price - first.rider_price,
  );
}

/** Groups rides with equal pickup coordinates, at any zoom. Groups are in the order of their second rides. */
export function getClusteredAndSingleRides({ rides, seenRides, userId }: RidesOfUser) {
  const single = new Map<string, Ride>();
  const clusters = new Map<string, RidesCluster>();
  if (userId === undefined) return { single: [], clustered: [] };

  for (const ride of getSortedRides({ rides, seenRides, userId })) {
    const { from_lat: lat, from_lng: lng } = ride;
    const hasPosition = lat !== null && lng !== null;
    const id = hasPosition ? `${lat},${lng}` : `ride ${ride.id}`;
    const cluster = clusters.get(id);
    const neighbour = single.get(id);
    if (cluster) {
      cluster.rides.push(ride);
    } else if (neighbour && hasPosition) {
      single.delete(id);
      clusters.set(id, { id, coordinates: { lat, lng }, rides: [neighbour, ride] });
    } else {
      single.set(id, ride);
    }
  }
  return { single: [...single.values()], clustered: [...clusters.values()] };
}
