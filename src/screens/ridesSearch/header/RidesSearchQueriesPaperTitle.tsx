import { useRidesSearchStore } from '../store/useRidesSearchStore';
import { RidesSearchLocationsField } from './RidesSearchLocationsField';
import { RidesSearchRouteTitle } from './RidesSearchRouteTitle';

export function RidesSearchQueriesPaperTitle() {
  const searchType = useRidesSearchStore((state) => state.searchType);
  return searchType === 'routeRides' ? (
    <RidesSearchRouteTitle />
  ) : (
    <RidesSearchLocationsField marginHorizontal="m" marginTop="s" />
  );
}
