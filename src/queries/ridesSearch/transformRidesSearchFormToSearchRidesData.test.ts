import type { GeocodedFeature } from '@/api/records/geocodedFeature';
import type { FiltersQueries } from '@/queries/ridesSearch/criteria/criteria';
import type { MainQueries } from '@/queries/ridesSearch/criteria/locations';
import {
  transformRidesSearchFormToSearchRidesData,
  type RidesSearchForm,
} from './transformRidesSearchFormToSearchRidesData';

const at = (lng: number, lat: number) => ({ geometry: { coordinates: [lng, lat] } }) as GeocodedFeature;
const paris = at(2.35, 48.85);
const lyon = at(4.83, 45.76);
const onRoute: MainQueries = {
  locationType: 'onRoute',
  fromLocation: paris,
  waypoints: [],
  onRouteRadius: 30,
  aroundLocationRadius: 250,
};
const everyDay: FiltersQueries = { frequencyType: 'recurring' };
const base = {
  mode: 'outward',
  user_score: 1,
  volume: null,
  ray: 20,
  accept_humans: null,
  user_is_pro: false,
  kind: 0,
  page: 2,
  per_page: 150,
};
const start = { lat: 48.85, lng: 2.35 };

test.each<[string, RidesSearchForm, object]>([
  ['nothing', {}, {}],
  ['saved routes alone need no radius', { routesIds: [5] }, { ray: undefined, routes_ids: [5] }],
  [
    'a trip, days, a size and a price',
    {
      mainQueries: { ...onRoute, toLocation: lyon, waypoints: [paris] },
      filtersQueries: {
        vehicleType: 'carBigTrunk',
        format: 'm',
        frequencyType: 'recurring',
        fromWeekDays: [0, 4],
        toWeekDays: [6],
        minimumAskingPrice: 12.5,
      },
      selectedQuickFilter: { id: 'urgent' },
    },
    {
      ray: 30,
      start_waypoint: start,
      end_waypoint: { lat: 45.76, lng: 4.83 },
      waypoints: [start],
      kind: 1,
      outward_path_weekdays: [0, 4],
      return_path_weekdays: [6],
      vehicule_type: 'carBigTrunk',
      volume: [
        { min: 0, max: 0.01 },
        { min: 0.01, max: 0.05 },
      ],
      min_price: 1250,
      is_urgent: true,
    },
  ],
  ['a departure alone', { mainQueries: onRoute }, { ray: 30, start_waypoint: start, end_waypoint: null }],
  [
    'the area around a place',
    { mainQueries: { ...onRoute, locationType: 'aroundLocation' } },
    { ray: 250, start_waypoint: start, end_waypoint: start },
  ],
  [
    'a single trip on a date',
    { filtersQueries: { frequencyType: 'once', startDate: new Date(0), minimumAskingPrice: 0 } },
    { date_outward_path: '1970-01-01T00:00:00.000Z' },
  ],
  [
    'the free volume of a truck instead of its size',
    {
      role: 'company_owner',
      filtersQueries: { ...everyDay, vehicleVolume: 'truck_12', vehicleAvailableVolume: 7 },
    },
    {
      user_is_pro: true,
      volume: [{ min: 0, max: 7 }],
      kind: 1,
      outward_path_weekdays: [0, 1, 2, 3, 4, 5, 6],
    },
  ],
  [
    'the size of a truck without a free volume, and no weekday',
    {
      filtersQueries: {
        ...everyDay,
        vehicleVolume: 'truck_12',
        vehicleAvailableVolume: 0,
        fromWeekDays: [],
      },
    },
    { volume: [{ min: 0, max: 12 }], kind: 1, outward_path_weekdays: [] },
  ],
  [
    'a quick filter instead of the same filter',
    { filtersQueries: { ...everyDay, format: 's' }, selectedQuickFilter: { id: 'forPros' } },
    { volume: [{ min: 4, max: 100 }], kind: 1, outward_path_weekdays: [0, 1, 2, 3, 4, 5, 6] },
  ],
  [
    'the given routes instead of those of the quick filter',
    { selectedQuickFilter: { id: 'userRoutes', routesIds: [3, 8] }, routesIds: [5] },
    { ray: undefined, routes_ids: [5] },
  ],
  [
    'the visible area of the map',
    {
      bounds: [
        [2.5, 49],
        [2, 48.5],
      ],
    },
    { bounds: { top_left_lat: 49, top_left_lng: 2, bottom_right_lat: 48.5, bottom_right_lng: 2.5 } },
  ],
])('searches for %s', (_, form, fields) => {
  expect(transformRidesSearchFormToSearchRidesData({ ...form, page: 2, perPage: 150 })).toEqual({
    ...base,
    ...fields,
  });
});
