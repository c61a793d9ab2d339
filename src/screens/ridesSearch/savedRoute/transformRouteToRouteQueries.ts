import { PRO_VEHICLES } from '@/api/enumerations/routes';
import type { UserRole } from '@/api/enumerations/users';
import { CENTS_TO_EUROS_RATIO } from '@/api/money';
import type { Route } from '@/api/records/route';
import { getFormatFromVolume } from '@/components/rides/rules/getFormatFromVolume';
import type { FiltersQueries, MainQueries, RouteQueries } from '@/queries/ridesSearch/criteria';
import { RADIUS_FIELD_DEFAULT_VALUES } from '../criteria/defaultValues';
import { transformRouteWaypointToLocationField } from './routePlace';
import { getRidesSearchVehicle } from './routeVehicles';

interface RouteOfRole {
  route: Route;
  role?: UserRole;
}

export function transformRouteToRouteQueries({ route, role }: RouteOfRole): RouteQueries {
  return {
    role,
    ...getLocations(route),
    ...getFrequency(route),
    ...getModeOfTransport({ route, role }),
    minimumAskingPrice: route.min_price ? route.min_price / CENTS_TO_EUROS_RATIO : undefined,
  };
}

function getLocations({ around, ray, waypoints }: Route): MainQueries {
  const places = waypoints.map(transformRouteWaypointToLocationField);
  const common = { fromLocation: places[0], waypoints: places.slice(1, -1), ...RADIUS_FIELD_DEFAULT_VALUES };
  return around
    ? { ...common, locationType: 'aroundLocation', aroundLocationRadius: ray }
    : { ...common, locationType: 'onRoute', toLocation: places.at(-1), onRouteRadius: ray };
}

function getFrequency(route: Route): FiltersQueries {
  const { kind, outward_path_weekdays, return_path_weekdays, date_outward_path, date_return_path } = route;
  if (kind === 'recurring') {
    return {
      frequencyType: 'recurring',
      fromWeekDays: [...new Set(outward_path_weekdays)],
      toWeekDays: [...new Set(return_path_weekdays)],
    };
  }
  return {
    frequencyType: 'once',
    startDate: date_outward_path ? new Date(date_outward_path) : undefined,
    endDate: date_return_path ? new Date(date_return_path) : new Date(),
  };
}

function getModeOfTransport({ route, role }: RouteOfRole): Partial<FiltersQueries> {
  const { volume, vehicule_type: vehicle } = route;
  if (role === 'company_owner') {
    return {
      vehicleAvailableVolume: volume,
      vehicleVolume: PRO_VEHICLES.find((truck) => truck === vehicle),
    };
  }
  if (role === 'customer') {
    return {
      format: (volume !== null && getFormatFromVolume(volume)) || undefined,
      vehicleType: getRidesSearchVehicle(vehicle),
    };
  }
  return {};
}
