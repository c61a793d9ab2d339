import { Text } from '@/components/primitives/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { getRouteFormattedLocation } from '../savedRoute/getRouteFormattedLocation';
import { useRidesSearchStore } from '../store/useRidesSearchStore';
import { RidesSearchRouteTitleLocationsSkeleton } from './RidesSearchRouteTitleLocationsSkeleton';

export function RidesSearchRouteTitleLocations() {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'queriesPaper.route' });
  const { route, isLoadingRoute } = useRidesSearchStore((state) => ({
    route: state.route,
    isLoadingRoute: state.isLoadingRoute,
  }));
  if (isLoadingRoute) return <RidesSearchRouteTitleLocationsSkeleton />;

  return (
    <Text role="heading" flex={1} variant="heading3" color="highlighted" numberOfLines={3}>
      {route ? getRouteFormattedLocation(route, t) : t('placeholder')}
    </Text>
  );
}
