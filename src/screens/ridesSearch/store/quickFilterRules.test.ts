import type { GeocodedFeature } from '@/api/records/geocodedFeature';
import { getRidesSearchFiltersFormDefaultValues } from '@/queries/ridesSearch/criteria/criteria';
import { MAIN_QUERIES_FORM_DEFAULT_VALUES, type MainQueries } from '@/queries/ridesSearch/criteria/locations';
import { changeQueries, selectQuickFilter, type QuickFilterSearch } from './quickFilterRules';

const somewhere = { id: 'place.1' } as GeocodedFeature;
const defaults = {
  mainQueries: MAIN_QUERIES_FORM_DEFAULT_VALUES,
  filtersQueries: getRidesSearchFiltersFormDefaultValues('customer'),
};
const before = {
  mainQueries: { ...defaults.mainQueries, fromLocation: somewhere },
  filtersQueries: { ...defaults.filtersQueries, minimumAskingPrice: 10 },
};
const changed = {
  mainQueries: { ...defaults.mainQueries, toLocation: somewhere },
  filtersQueries: { ...defaults.filtersQueries, minimumAskingPrice: 80 },
};

const start: QuickFilterSearch = { selectedQuickFilter: { id: 'seeAll' }, ...before };
const userLocation = { latitude: 45, longitude: 4 };
const aroundUser = selectQuickFilter(start, { id: 'aroundUser', userLocation });
const userRoutes = selectQuickFilter(start, { id: 'userRoutes', routesIds: [4] }, 'customer');
const closer = { ...aroundUser.mainQueries, aroundLocationRadius: 50 } as MainQueries;

test.each<[string, QuickFilterSearch, Partial<QuickFilterSearch>]>([
  [
    'around me, then another filter',
    selectQuickFilter(aroundUser, { id: 'urgent' }),
    { selectedQuickFilter: { id: 'urgent' }, ...before },
  ],
  [
    'around me, then another place',
    changeQueries(aroundUser, { mainQueries: changed.mainQueries }),
    { selectedQuickFilter: { id: 'seeAll' }, ...before, mainQueries: changed.mainQueries },
  ],
  [
    'around me, then another radius',
    changeQueries(aroundUser, { mainQueries: closer }),
    { selectedQuickFilter: { id: 'aroundUser', userLocation }, ...before, mainQueries: closer },
  ],
  [
    'around me, then other filters, which outlive it',
    selectQuickFilter(changeQueries(aroundUser, { filtersQueries: changed.filtersQueries }), {
      id: 'seeAll',
    }),
    { selectedQuickFilter: { id: 'seeAll' }, ...before, filtersQueries: changed.filtersQueries },
  ],
  [
    'my routes, then another filter',
    selectQuickFilter(userRoutes, { id: 'prePaid' }),
    { selectedQuickFilter: { id: 'prePaid' }, ...before },
  ],
  [
    'my routes, then another place',
    changeQueries(userRoutes, { mainQueries: changed.mainQueries }, 'customer'),
    { selectedQuickFilter: { id: 'seeAll' }, ...before, mainQueries: changed.mainQueries },
  ],
  [
    'my routes, then other filters',
    changeQueries(userRoutes, { filtersQueries: changed.filtersQueries }, 'customer'),
    { selectedQuickFilter: { id: 'seeAll' }, ...before, filtersQueries: changed.filtersQueries },
  ],
  [
    'my routes, then both',
    changeQueries(userRoutes, changed, 'customer'),
    { selectedQuickFilter: { id: 'seeAll' }, ...changed },
  ],
  [
    'my routes, then the defaults again',
    changeQueries(userRoutes, { ...defaults }, 'customer'),
    { selectedQuickFilter: { id: 'userRoutes', routesIds: [4] }, ...defaults },
  ],
  [
    'around me, my routes, then all: as before the first',
    selectQuickFilter(selectQuickFilter(aroundUser, { id: 'userRoutes' }), { id: 'seeAll' }),
    { selectedQuickFilter: { id: 'seeAll' }, ...before },
  ],
  [
    'a plain filter keeps the criteria',
    selectQuickFilter(start, { id: 'urgent' }),
    { selectedQuickFilter: { id: 'urgent' }, ...before },
  ],
])('%s', (_, { selectedQuickFilter, mainQueries, filtersQueries }, expected) => {
  expect({ selectedQuickFilter, mainQueries, filtersQueries }).toEqual(expected);
});
