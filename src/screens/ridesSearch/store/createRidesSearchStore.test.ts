import type { GeocodedFeature } from '@/api/records/geocodedFeature';
import { MAIN_QUERIES_FORM_DEFAULT_VALUES } from '@/queries/ridesSearch/criteria/locations';
import type { SearchBounds } from '@/queries/ridesSearch/transformRidesSearchFormToSearchRidesData';
import { createRidesSearchStore } from './createRidesSearchStore';

test('the map searches the area that it was moved to until the criteria name a place', () => {
  const corsica: SearchBounds = [
    [9.6, 43.1],
    [8.5, 41.3],
  ];
  const lyon = { id: 'place.1' } as GeocodedFeature;
  const { getState } = createRidesSearchStore();
  getState().setCurrentSearchBounds(corsica);
  getState().setFiltersQueries({ frequencyType: 'recurring', minimumAskingPrice: 80 });
  getState().setMainQueries(MAIN_QUERIES_FORM_DEFAULT_VALUES);
  expect(getState().currentSearchBounds).toBe(corsica);

  getState().setMainQueries({ ...MAIN_QUERIES_FORM_DEFAULT_VALUES, fromLocation: lyon });
  expect(getState().currentSearchBounds).toBeNull();
});
