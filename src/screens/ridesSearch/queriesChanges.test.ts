import type { GeocodedFeature } from '@/api/records/geocodedFeature';
import type { FiltersQueries } from '@/queries/ridesSearch/criteria/criteria';
import { MAIN_QUERIES_FORM_DEFAULT_VALUES, type MainQueries } from '@/queries/ridesSearch/criteria/locations';
import { getHasFiltersQueriesChanged, getHasMainQueriesChanged } from './queriesChanges';
import { weekDays } from './queriesModal/filters/weekDays';

const place = { id: 'place.1' } as GeocodedFeature;
const everyDay: FiltersQueries = { frequencyType: 'recurring', fromWeekDays: [0, 1, 2, 3, 4, 5, 6] };

test.each<[Partial<MainQueries> | undefined, boolean]>([
  [undefined, false],
  [{}, false],
  [{ fromLocation: place }, true],
  [{ waypoints: [place] }, true],
  [{ onRouteRadius: 21 }, true],
  [{ locationType: 'aroundLocation' }, true],
])('main criteria with %j have changed: %s', (queries, hasChanged) => {
  const mainQueries = queries && { ...MAIN_QUERIES_FORM_DEFAULT_VALUES, ...queries };
  expect(getHasMainQueriesChanged({ mainQueries })).toBe(hasChanged);
});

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

test('names the days of the week in French', () => {
  expect([weekDays[0], weekDays[6]]).toEqual([
    { full: 'lundi', shorten: 'Lun.' },
    { full: 'dimanche', shorten: 'Dim.' },
  ]);
});
