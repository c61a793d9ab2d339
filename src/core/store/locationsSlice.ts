import type { GeocodedFeature } from '@/api/records/geocodedFeature';

const MAX_RECENT_LOCATIONS = 5;

export interface RecentLocation {
  /** When the user last chose the place, in milliseconds since 1970. */
  addedAt: number;
  geocodedFeature: GeocodedFeature;
}

export interface LocationsSlice {
  /** The places last chosen in the place search, newest first. */
  recentLocations: RecentLocation[];
  addRecentLocation(geocodedFeature: GeocodedFeature): void;
}

export function createLocationsSlice(
  set: (update: (state: LocationsSlice) => Partial<LocationsSlice>) => void,
): LocationsSlice {
  return {
    recentLocations: [],
    addRecentLocation: (geocodedFeature) =>
      set(({ recentLocations }) => ({
        recentLocations: withLocation(recentLocations, { addedAt: Date.now(), geocodedFeature }),
      })),
  };
}

function withLocation(locations: RecentLocation[], added: RecentLocation): RecentLocation[] {
  const others = locations.filter(({ geocodedFeature }) => geocodedFeature.id !== added.geocodedFeature.id);
  if (others.length < locations.length) return [added, ...others];

  return [added, ...locations]
    .sort((first, second) => second.addedAt - first.addedAt)
    .slice(0, MAX_RECENT_LOCATIONS);
}
