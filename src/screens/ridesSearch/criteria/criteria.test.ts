/*
 * Checks the rules behind the search forms: when criteria and filters count as changed from their
 * defaults, which values the zod schemas accept, and how the days of the week are named. The
 * tables build on shared fixtures, a place in Lyon and a filter for all seven days, and override
 * just the fields a case is about. Default values come from the same functions and constants as
 * the forms, so changing a default can change the result of a case here.
 */
import type { GeocodedFeature } from '@/api/records/geocodedFeature';
import { FORM_ERRORS } from '@/i18n/formErrors';
import '@/i18n/signedInTexts';
import type { FiltersQueries, MainQueries } from '@/queries/ridesSearch/criteria';
import { config } from 'zod';
import { getHasFiltersQueriesChanged, getHasMainQueriesChanged } from './changes';
import { getRouteQueriesFormDefaultValues, MAIN_QUERIES_FORM_DEFAULT_VALUES } from './defaultValues';
import { MAIN_QUERIES_SCHEMA, RIDES_SEARCH_FILTERS_SCHEMA, ROUTE_QUERIES_SCHEMA } from './schemas';
import { weekDays } from './weekDays';

// Sets zod's messages globally, before a test parses anything. The cases that expect `required`
// compare with these texts.
config(FORM_ERRORS);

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
/**
 * Days are numbered from 0 for Monday to 6 for Sunday.
 */
const everyDay: FiltersQueries = { frequencyType: 'recurring', fromWeekDays: [0, 1, 2, 3, 4, 5, 6] };

test.each<[Partial<MainQueries> | undefined, boolean]>([
  [undefined, false],
  [{}, false],
  [{ fromLocation: place }, true],
  [{ waypoints: [place] }, true],
  [{ onRouteRadius: 21 }, true],
  [{ locationType: 'aroundLocation' }, true],
])('main criteria with %j have changed: %s', (queries, hasChanged) => {
  // `queries &&` lets undefined through untouched, so the first case tests a search without
  // criteria rather than one with the defaults.
  const mainQueries = queries && { ...MAIN_QUERIES_FORM_DEFAULT_VALUES, ...queries };
  expect(getHasMainQueriesChanged({ mainQueries })).toBe(hasChanged);
});

// The order of the days counts: the same seven days starting with 6 are a change. The price is
// judged by role: 60 is the default of a company owner and so no change, but it is one for a
// customer. Conversely, a company owner without a price has changed the filters. Without a role, a
// price of null equals the missing default.
test.each<[Parameters<typeof getHasFiltersQueriesChanged>[0], boolean]>([
  [{}, false],
  [{ filtersQueries: { ...everyDay, toWeekDays: [], minimumAskingPrice: null } }, false],
  [{ filtersQueries: { ...everyDay, toWeekDays: [], fromWeekDays: [6, 0, 1, 2, 3, 4, 5] } }, true],
  [{ role: 'customer', filtersQueries: { ...everyDay, toWeekDays: [], minimumAskingPrice: 60 } }, true],
  [{ role: 'company_owner', filtersQueries: { ...everyDay, toWeekDays: [], minimumAskingPrice: 60 } }, false],
  [{ role: 'company_owner', filtersQueries: { ...everyDay, toWeekDays: [] } }, true],
])('filters %j have changed: %s', (filters, hasChanged) => {
  expect(getHasFiltersQueriesChanged(filters)).toBe(hasChanged);
});

const search = MAIN_QUERIES_FORM_DEFAULT_VALUES;
/**
 * The default values leave out the role, so it is added here. A developer falls in the branch of
 * the schema that asks for no vehicle.
 */
const route = { ...getRouteQueriesFormDefaultValues('developer'), role: 'developer' };
const required = 'Ce champ est requis';

// A row holds a title, a schema, the values and the expected messages by dotted path. An empty
// object means that the values must be valid.
test.each([
  ['a search anywhere', MAIN_QUERIES_SCHEMA, search, {}],
  ['a place without surroundings', MAIN_QUERIES_SCHEMA, { ...search, fromLocation: place }, {}],
  [
    'a waypoint still to choose',
    MAIN_QUERIES_SCHEMA,
    { ...search, waypoints: [{}] },
    { 'waypoints.0.id': required },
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
  ['one trip', RIDES_SEARCH_FILTERS_SCHEMA, { frequencyType: 'once', startDate: new Date() }, {}],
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
    { ...route, role: 'company_owner', fromLocation: place, toLocation: place, vehicleAvailableVolume: null },
    { vehicleVolume: required, vehicleAvailableVolume: required },
  ],
])('validates %s', (_, schema, values, errors) => {
  const issues = schema.safeParse(values).error?.issues ?? [];
  // A path such as ['waypoints', 0, 'id'] becomes 'waypoints.0.id'. Issues beyond the expected
  // ones don't fail a case, because toMatchObject compares just the listed keys.
  expect(Object.fromEntries(issues.map(({ path, message }) => [path.join('.'), message]))).toMatchObject(
    errors,
  );
  // An empty object matches whatever issues there are, so valid cases need this stricter check.
  if (Object.keys(errors).length === 0) expect(issues).toEqual([]);
});

test('names the days of the week in French', () => {
  expect([weekDays[0], weekDays[6]]).toEqual([
    { full: 'lundi', shorten: 'Lun.' },
    { full: 'dimanche', shorten: 'Dim.' },
  ]);
});
