/** By user, then by ride: when the user last opened the ride, in milliseconds since the epoch. */
export type SeenRides = Record<string, Record<string, number>>;

export interface RidesSlice {
  seenRides: SeenRides;
  markRideAsSeen(visit: { rideId: number; userId: number }): void;
}

export function createRidesSlice(
  set: (update: (state: RidesSlice) => Partial<RidesSlice>) => void,
): RidesSlice {
  return {
    seenRides: {},
    markRideAsSeen: ({ rideId, userId }) =>
      set(({ seenRides }) => ({
        seenRides: { ...seenRides, [userId]: { ...seenRides[userId], [rideId]: Date.now() } },
      })),
  };
}
