import { FORMATS } from '@/api/enumerations/objects';
import type { UserRole } from '@/api/enumerations/users';
import { transformPriceToApiPrice } from '@/api/money';
import type { GeocodedFeature } from '@/api/records/geocodedFeature';
import type { SearchRidesData } from '@/api/records/rideSearch';
import {
  defaultWeekDays,
  RIDE_QUERIES_DEFAULT_AROUND_LOCATION_RADIUS,
  RIDE_QUERIES_DEFAULT_ON_ROUTE_RADIUS,
  type FiltersQueries,
  type MainQueries,
  type SearchBounds,
  type SelectedQuickFilter,
} from './criteria';
import { FORMATS_VOLUMES, PRO_VEHICLE_VOLUMES_DATA, VOLUME_FOR_PROS, type VolumeRange } from './volumes';

export interface RidesSearchForm {
  mainQueries?: MainQueries;
  filtersQueries?: FiltersQueries;
  selectedQuickFilter?: SelectedQuickFilter;
  role?: UserRole;
  bounds?: SearchBounds | null;
  /** Saved routes whose matching rides are searched. */
  routesIds?: number[];
}

/** The body of a ride search. What comes later replaces what comes earlier: the order matters. */
export function transformRidesSearchFormToSearchRidesData({
  mainQueries,
  filtersQueries,
  selectedQuickFilter,
  role,
  page,
  perPage,
  bounds,
  routesIds = [],
}: RidesSearchForm & { page: number; perPage: number }): SearchRidesData {
  const minimumPrice = filtersQueries?.minimumAskingPrice;

  return {
    mode: 'outward',
    user_score: 1,
    volume: getSearchVolume(filtersQueries),
    ray: routesIds.length > 0 && !mainQueries ? undefined : getRadius(mainQueries),
    accept_humans: null,
    min_price: minimumPrice ? transformPriceToApiPrice(minimumPrice) : undefined,
    user_is_pro: role === 'company_owner',
    vehicule_type: filtersQueries?.vehicleType,
    ...getWaypointsData(mainQueries),
    ...getDateData(filtersQueries),
    page,
    per_page: perPage,
    ...(bounds && getBoundsData(bounds)),
    ...(selectedQuickFilter && applySelectedQuickFilter(selectedQuickFilter)),
    ...(routesIds.length > 0 && { routes_ids: routesIds }),
  };
}

/** The volumes that fit, null for any. */
export function getSearchVolume(filtersQueries?: FiltersQueries): VolumeRange[] | null {
  if (!filtersQueries) return null;
  const { format, vehicleAvailableVolume, vehicleVolume } = filtersQueries;

  if (format) {
    return FORMATS.slice(0, FORMATS.indexOf(format) + 1).map((smaller) => FORMATS_VOLUMES[smaller]);
  }
  if (vehicleAvailableVolume) return [{ min: 0, max: vehicleAvailableVolume }];
  if (vehicleVolume) return [{ min: 0, max: PRO_VEHICLE_VOLUMES_DATA[vehicleVolume] }];
  return null;
}

function getRadius(mainQueries?: MainQueries): number {
  return mainQueries?.locationType === 'aroundLocation'
    ? mainQueries.aroundLocationRadius || RIDE_QUERIES_DEFAULT_AROUND_LOCATION_RADIUS
    : mainQueries?.onRouteRadius || RIDE_QUERIES_DEFAULT_ON_ROUTE_RADIUS;
}

export function getWaypointsData(
  mainQueries?: MainQueries,
): Pick<SearchRidesData, 'start_waypoint' | 'end_waypoint' | 'waypoints'> {
  if (!mainQueries) return {};
  const { locationType, fromLocation, toLocation, waypoints = [] } = mainQueries;

  switch (locationType) {
    case 'aroundLocation': {
      // One place as both ends means around it.
      const centre = fromLocation && getCoordinates(fromLocation);
      return centre ? { start_waypoint: centre, end_waypoint: centre } : {};
    }
    case 'onRoute':
      return {
        start_waypoint: fromLocation ? getCoordinates(fromLocation) : null,
        end_waypoint: toLocation ? getCoordinates(toLocation) : null,
        ...(waypoints.length > 0 && { waypoints: waypoints.map(getCoordinates) }),
      };
    default:
      return {};
  }
}

function getCoordinates({ geometry }: GeocodedFeature) {
  const [lng, lat] = geometry.coordinates;
  return { lat, lng };
}

export function getDateData(
  filtersQueries?: FiltersQueries,
): Pick<
  SearchRidesData,
  'kind' | 'date_outward_path' | 'date_return_path' | 'outward_path_weekdays' | 'return_path_weekdays'
> {
  if (!filtersQueries) return { kind: 0 };
  const { frequencyType, startDate, endDate, fromWeekDays, toWeekDays } = filtersQueries;

  return frequencyType === 'once'
    ? { kind: 0, date_outward_path: startDate?.toISOString(), date_return_path: endDate?.toISOString() }
    : {
        kind: 1,
        outward_path_weekdays: fromWeekDays ?? defaultWeekDays,
        return_path_weekdays: toWeekDays,
      };
}

function getBoundsData([northEast, southWest]: SearchBounds): Pick<SearchRidesData, 'bounds'> {
  return {
    bounds: {
      top_left_lat: northEast[1],
      top_left_lng: southWest[0],
      bottom_right_lat: southWest[1],
      bottom_right_lng: northEast[0],
    },
  };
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
