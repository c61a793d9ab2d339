import type { Ride } from '@/api/records/ride';
import type { ShortestPath } from '@/api/records/shortestPath';
import type { SearchBounds } from '@/queries/ridesSearch/criteria';

interface FocusedRideInfos {
  /** Picked from a group of rides that lie close together. */
  isInCluster: boolean;
  ride: Ride;
}

export interface RideFocusSlice {
  /** The ride picked on the map. */
  focusedRideInfos: FocusedRideInfos | null;
  /** Where the camera returns to afterwards. */
  boundsBeforeRideFocus: SearchBounds | null;
  focusedRideShortestPath: ShortestPath | null;
  /** Without bounds, those of an earlier ride stay. */
  focusRide(focus: FocusedRideInfos & { bounds?: SearchBounds }): void;
  blurFocusedRide(): void;
  setFocusedRideShortestPath(path: ShortestPath | null): void;
}

export function createRideFocusSlice(set: (fields: Partial<RideFocusSlice>) => void): RideFocusSlice {
  return {
    focusedRideInfos: null,
    boundsBeforeRideFocus: null,
    focusedRideShortestPath: null,
    focusRide: ({ isInCluster, ride, bounds }) =>
      set({ focusedRideInfos: { isInCluster, ride }, ...(bounds && { boundsBeforeRideFocus: bounds }) }),
    blurFocusedRide: () => set({ focusedRideInfos: null }),
    setFocusedRideShortestPath: (focusedRideShortestPath) => set({ focusedRideShortestPath }),
  };
}
