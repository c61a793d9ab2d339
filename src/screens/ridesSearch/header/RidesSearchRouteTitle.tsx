import { GoBackTouchable } from '@/components/page/GoBackTouchable';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { Skeleton } from '@/components/skeletons/Skeleton';
import { SkeletonContainer } from '@/components/skeletons/SkeletonContainer';
import { useTheme } from '@/components/theme/useTheme';
import { useTranslation } from '@/i18n/useTranslation';
import { useRoute as useSavedRoute } from '@/queries/useRoute';
import { RoutesItemHandle } from '@/screens/routes/actions/RoutesItemHandle';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useRef } from 'react';
import { getRouteFormattedLocation } from '../savedRoute/getRouteFormattedLocation';
import { useLeaveSavedRoute } from '../savedRoute/useLeaveSavedRoute';
import { useRidesSearchStore } from '../store/useRidesSearchStore';

/** The touch area around the back button. It is smaller at the bottom, where the expanded list begins. */
const TOUCH_MARGINS = { top: 50, right: 50, bottom: 16, left: 50 };

export function RidesSearchRouteTitle() {
  const { data: route } = useRouteOfSearch();
  const actions = useRef<BottomModalHandle>(null);
  return (
    <Box flexDirection="row" alignItems="center" paddingHorizontal="m">
      <GoBackTouchable hitSlop={TOUCH_MARGINS} onPress={useLeaveSavedRoute()} />
      <RidesSearchRouteTitleLocations />
      {route && route.state !== 'deleted' && (
        <RoutesItemHandle shouldGoBackAfterBreakingChange route={route} routesItemHandleModalRef={actions} />
      )}
    </Box>
  );
}

function RidesSearchRouteTitleLocations() {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'queriesPaper.route' });
  const { data: route, isLoading } = useRouteOfSearch();
  if (isLoading) return <RidesSearchRouteTitleLocationsSkeleton />;

  return (
    <Text role="heading" flex={1} variant="heading3" color="highlighted" numberOfLines={3}>
      {route ? getRouteFormattedLocation(route, t) : t('placeholder')}
    </Text>
  );
}

const useRouteOfSearch = () => useSavedRoute({ routeId: useRidesSearchStore((state) => state.routeId) });

function RidesSearchRouteTitleLocationsSkeleton() {
  const { spacing, textVariants } = useTheme();
  const { lineHeight } = textVariants.heading3;
  return (
    <SkeletonContainer width="90%" height={2 * lineHeight + spacing.xs}>
      <Skeleton.Text variant="heading3" width="90%" />
      <Skeleton.Text variant="heading3" width="60%" y={lineHeight + spacing.xs} />
    </SkeletonContainer>
  );
}
