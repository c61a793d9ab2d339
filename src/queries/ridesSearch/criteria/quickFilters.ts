import type { SearchRidesData } from '@/api/records/rideSearch';
import { FORMATS_VOLUMES, VOLUME_FOR_PROS } from '../volumes';

/** The quick filters in the order of their buttons. */
export const QuickFilters = {
  SeeAll: 'seeAll',
  UserRoutes: 'userRoutes',
  Urgent: 'urgent',
  AroundUser: 'aroundUser',
  PrePaid: 'prePaid',
  ForPros: 'forPros',
} as const;
export type QuickFilter = (typeof QuickFilters)[keyof typeof QuickFilters];

export interface SelectedQuickFilter {
  id: QuickFilter;
  /** The saved routes to search on, for "userRoutes". */
  routesIds?: number[];
  /** The device's position when "aroundUser" was selected. */
  userLocation?: { latitude: number; longitude: number };
}

export function applySelectedQuickFilter({ id, routesIds }: SelectedQuickFilter): Partial<SearchRidesData> {
  switch (id) {
    case 'urgent':
      return { is_urgent: true };
    case 'prePaid':
      return { instant_booking: true };
    case 'userRoutes':
      return { routes_ids: routesIds };
    case 'forPros':
      return { volume: [{ min: VOLUME_FOR_PROS, max: FORMATS_VOLUMES.xxxl.max }] };
    default:
      return {};
  }
}
