/** The time at which a user last opened a ride, in milliseconds since 1970, by user ID and ride ID. */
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
