import type { GeocodedFeature } from '@/api/records/geocodedFeature';
import type { Route, RoutePayload } from '@/api/records/route';
import '@/i18n/formErrors';
import '@/i18n/signedInTexts';
import {
  formatSearchData,
  getFiltersData,
  getFormValues,
  getRouteQueriesFormDefaultValues,
  RIDES_SEARCH_FILTERS_SCHEMA,
  ROUTE_QUERIES_SCHEMA,
  transformRidesSearchQueriesToRouteQueries,
  transformRouteQueriesToRidesSearchQueries,
  transformRouteToRouteQueries,
  type FiltersQueries,
  type RouteQueries,
} from './criteria';
import { MAIN_QUERIES_FORM_DEFAULT_VALUES, MAIN_QUERIES_SCHEMA } from './locations';

const place: GeocodedFeature = {
  id: 'place.1',
  type: 'Feature',
  place_type: ['place'],
  relevance: 1,
  properties: { mapbox_id: 'place.1' },
  text: 'Lyon',
  place_name: 'Lyon, France',
  center: [4.83, 45.76],
  geometry: { type: 'Point', coordinates: [4.83, 45.76] },
};
const everyDay: FiltersQueries = { frequencyType: 'recurring', fromWeekDays: [0, 1, 2, 3, 4, 5, 6] };

const search = MAIN_QUERIES_FORM_DEFAULT_VALUES;
const route = { ...getRouteQueriesFormDefaultValues('developer'), role: 'developer' };
const required = 'Ce champ est requis';

test.each([
  ['a search anywhere', MAIN_QUERIES_SCHEMA, search, {}],
  ['a place without surroundings', MAIN_QUERIES_SCHEMA, { ...search, fromLocation: place }, {}],
  [
    'a waypoint still to choose',
    MAIN_QUERIES_SCHEMA,
    { ...search, waypoints: [{}] },
    { 'waypoints.0.id': required },
  ],
  [
    'a waypoint out of sight',
    MAIN_QUERIES_SCHEMA,
    { ...search, locationType: 'aroundLocation', fromLocation: null, waypoints: [{}] },
    {},
  ],
  ['a radius of half a kilometre', MAIN_QUERIES_SCHEMA, { ...search, onRouteRadius: 0.5 }, {}],
  ['no radius', MAIN_QUERIES_SCHEMA, { ...search, onRouteRadius: 0 }, { onRouteRadius: expect.any(String) }],
  [
    'no day',
    RIDES_SEARCH_FILTERS_SCHEMA,
    { ...everyDay, fromWeekDays: [] },
    { fromWeekDays: expect.any(String) },
  ],
  ['a free volume left out', RIDES_SEARCH_FILTERS_SCHEMA, { ...everyDay, vehicleAvailableVolume: null }, {}],
  [
    'one trip without a date',
    RIDES_SEARCH_FILTERS_SCHEMA,
    { frequencyType: 'once' },
    { startDate: required },
  ],
  [
    'one trip, its way back emptied',
    RIDES_SEARCH_FILTERS_SCHEMA,
    { frequencyType: 'once', startDate: new Date(), endDate: null },
    {},
  ],
  ['a route from nowhere', ROUTE_QUERIES_SCHEMA, route, { fromLocation: required, toLocation: required }],
  [
    'a route around a place',
    ROUTE_QUERIES_SCHEMA,
    { ...route, role: undefined, locationType: 'aroundLocation', fromLocation: place },
    {},
  ],
  [
    "a customer's vehicle",
    ROUTE_QUERIES_SCHEMA,
    { ...route, role: 'customer', fromLocation: place, toLocation: place },
    { vehicleType: required, format: required },
  ],
  [
    "a professional's truck",
    ROUTE_QUERIES_SCHEMA,
    { ...route, role: 'company_owner', fromLocation: place, toLocation: place, vehicleAvailableVolume: 0 },
    { vehicleVolume: required, vehicleAvailableVolume: required },
  ],
])('validates %s', (_, schema, values, errors) => {
  const issues = schema.safeParse(values).error?.issues ?? [];
  expect(Object.fromEntries(issues.map(({ path, message }) => [path.join('.'), message]))).toMatchObject(
    errors,
  );
  if (Object.keys(errors).length === 0) expect(issues).toEqual([]);
});

const [paris, dijon, lyon] = ['Paris', 'Dijon', 'Lyon'].map((name, index) => ({
  ...place,
  text: name,
  place_name: name,
  center: [2 + index, 48 - index],
  geometry: { type: 'Point', coordinates: [2 + index, 48 - index] },
})) as [GeocodedFeature, GeocodedFeature, GeocodedFeature];

const everywhere = { ...getRouteQueriesFormDefaultValues(), minimumAskingPrice: null };
const trip: RouteQueries = { ...everywhere, fromLocation: paris, toLocation: lyon };

test.each<[string, RouteQueries, Partial<RoutePayload>]>([
  [
    'a trip with a stop, in a car',
    {
      ...trip,
      role: 'customer',
      waypoints: [dijon],
      onRouteRadius: 35,
      vehicleType: 'carSmallTrunk',
      format: 'l',
      minimumAskingPrice: 19.99,
      fromWeekDays: [0, 4],
      toWeekDays: [6],
    },
    {
      waypoints: [
        { title: 'Paris', lat: 48, lng: 2, position: 0 },
        { title: 'Dijon', lat: 47, lng: 3, position: 1 },
        { title: 'Lyon', lat: 46, lng: 4, position: 2 },
      ],
      ray: 35,
      kind: 'recurring',
      vehicule_type: 'small_trunk',
      volume: 0.5,
      min_price: 1999,
      outward_path_weekdays: [0, 4],
      return_path_weekdays: [6],
    },
  ],
  [
    'around a place, in a truck',
    {
      ...everywhere,
      role: 'company_owner',
      locationType: 'aroundLocation',
      fromLocation: lyon,
      aroundLocationRadius: 250,
      vehicleVolume: 'truck_12',
      vehicleAvailableVolume: 8,
    },
    { ray: 250, vehicule_type: 'truck_12', volume: 8, min_price: 0, return_path_weekdays: [] },
  ],
  [
    'one way on a date',
    {
      ...trip,
      frequencyType: 'once',
      startDate: new Date(2026, 11, 17, 18, 30),
      fromWeekDays: undefined,
      toWeekDays: undefined,
    },
    {
      kind: 'ponctual',
      date_outward_path: expect.stringMatching(/^Thu Dec 17 2026 18:30:00 GMT[+-]\d{4}$/),
    },
  ],
])('a saved route keeps %s', (_, queries, payload) => {
  const sent = formatSearchData(queries);
  expect(sent).toMatchObject(payload);

  const route = {
    ...sent,
    around: queries.locationType === 'aroundLocation',
    waypoints: sent.waypoints.map((waypoint, index) => ({ ...waypoint, id: index })),
  } as unknown as Route;
  const read = transformRouteToRouteQueries({ route, role: queries.role });
  const opened = getFormValues(getRouteQueriesFormDefaultValues(queries.role), read);
  expect(formatSearchData(opened)).toEqual(sent);
  expect(withoutPlaces(read)).toEqual(withoutPlaces(queries));

  const search = transformRouteQueriesToRidesSearchQueries(read);
  expect(transformRidesSearchQueriesToRouteQueries({ ...search, role: read.role })).toEqual(read);
});

const days = { frequencyType: 'once', startDate: new Date(2027, 1, 3) } as const;

/** Example values for each filter, and the role that can set it. */
const filters: { [Name in keyof Required<FiltersQueries>]: [Partial<FiltersQueries>, RouteQueries['role']] } =
  {
    frequencyType: [days, 'customer'],
    startDate: [days, 'customer'],
    endDate: [{ ...days, endDate: new Date(2027, 1, 5) }, 'customer'],
    fromWeekDays: [{ fromWeekDays: [2] }, 'customer'],
    toWeekDays: [{ toWeekDays: [2] }, 'customer'],
    vehicleType: [{ vehicleType: 'break' }, 'customer'],
    format: [{ format: 'l' }, 'customer'],
    vehicleVolume: [{ vehicleVolume: 'truck_12' }, 'company_owner'],
    vehicleAvailableVolume: [{ vehicleAvailableVolume: 8 }, 'company_owner'],
    minimumAskingPrice: [{ minimumAskingPrice: 100 }, 'customer'],
  };

test.each(Object.entries(filters))('a search asks for %s, and an alert keeps it', (name, [filled, role]) => {
  const filter = name as keyof FiltersQueries;
  const without = { ...getRouteQueriesFormDefaultValues(role), fromLocation: paris, toLocation: lyon, role };
  const checked = RIDES_SEARCH_FILTERS_SCHEMA.parse({ ...without, ...filled }) as FiltersQueries;
  expect(getFiltersData(checked)).not.toEqual(getFiltersData({ ...checked, [filter]: without[filter] }));

  const route = { ...formatSearchData({ ...without, ...checked }), around: false } as unknown as Route;
  expect(transformRouteToRouteQueries({ route, role })[filter]).toEqual(filled[filter]);
});

/** The places of a saved route have no context. */
function withoutPlaces({ fromLocation, toLocation, waypoints, ...queries }: RouteQueries) {
  return { ...queries, places: [fromLocation, ...waypoints, toLocation].map((found) => found?.place_name) };
}

test.each<[string, Partial<Route>, RouteQueries['role'], Partial<RouteQueries>]>([
  [
    'days named twice',
    { outward_path_weekdays: [0, 0, 2], return_path_weekdays: null },
    'customer',
    { fromWeekDays: [0, 2], toWeekDays: [] },
  ],
  ['a bound between two formats', { volume: 0.05 }, 'customer', { format: 'm' }],
  ['more than any format', { volume: 150 }, 'customer', { format: undefined }],
  [
    'a truck, read by somebody without one',
    { vehicule_type: 'truck_5' },
    'customer',
    { vehicleType: undefined },
  ],
])('reads a saved route with %s', (_, fields, role, queries) => {
  const route = {
    kind: 'recurring',
    around: false,
    ray: 20,
    waypoints: [],
    volume: null,
    vehicule_type: null,
    ...fields,
  };
  expect(transformRouteToRouteQueries({ route: route as unknown as Route, role })).toMatchObject(queries);
});
