import type { RouteOf } from '@/app/routes';
import { useRoute } from '@react-navigation/native';
import { RidesSearchStoreProvider } from './store/RidesSearchStoreProvider';
import { WithStoreRidesSearch } from './WithStoreRidesSearch';

export function RidesSearch() {
  const { routeId } = useRoute<RouteOf<'RidesSearch'>>().params ?? {};
  return (
    // A link can lead an open tab to a saved route, or away from it: that is another search.
    <RidesSearchStoreProvider key={routeId}>
      <WithStoreRidesSearch />
    </RidesSearchStoreProvider>
  );
}
