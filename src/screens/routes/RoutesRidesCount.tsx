import { Loading } from '@/components/buttons/Loading';
import { Card } from '@/components/cards/Card';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { flattenInfiniteData } from '@/queries/paged/pages';
import { useInfiniteRoutes } from '@/queries/paged/useInfiniteRoutes';
import { useInfiniteSearchRides } from '@/queries/ridesSearch/useInfiniteSearchRides';
import { useCurrentUser } from '@/session/useCurrentUser';
import { useEffect } from 'react';

/** How many rides wait on all the active alerts together. */
export function RoutesRidesCount() {
  const { t } = useTranslation('routes');
  const { routesIds, isComplete } = useActiveRoutesIds();
  const { currentUser } = useCurrentUser();
  const { data, isLoading } = useInfiniteSearchRides({
    role: currentUser?.role,
    routesIds,
    options: { enabled: isComplete && routesIds.length > 0, gcTime: 0 },
  });
  if (routesIds.length === 0) return null;
  const ridesCount = data?.pages[0]?.meta?.total_count;

  return (
    <Box marginHorizontal="m" marginBottom="m">
      <Card variant="outlined" color="secondary" alignItems="center">
        {ridesCount === 0 ? (
          <>
            <Text variant="heading1" color="primary" textAlign="center">
              {t('routesRidesCount.noRides.title')}
            </Text>
            <Text textAlign="center">{t('routesRidesCount.noRides.subTitle')}</Text>
          </>
        ) : (
          <>
            <Box flexDirection="row" gap="s">
              {(isLoading || !isComplete) && <Loading />}
              <Text variant="heading3" color="primary">
                {t('routesRidesCount.ridesCount.title', { ridesCount: ridesCount ?? '' })}
              </Text>
            </Box>
            <Text textAlign="center">{t('routesRidesCount.ridesCount.subTitle')}</Text>
          </>
        )}
      </Card>
      <Text role="heading" variant="heading3" color="highlighted" marginTop="m">
        {t('myRoutes')}
      </Text>
    </Box>
  );
}

/** Those of all pages, whatever the list below has loaded. */
function useActiveRoutesIds() {
  const { data, hasNextPage, isFetching, isFetchNextPageError, fetchNextPage } = useInfiniteRoutes({
    state: 'active',
  });
  useEffect(() => {
    if (hasNextPage && !isFetching && !isFetchNextPageError) void fetchNextPage();
  }, [hasNextPage, isFetching, isFetchNextPageError, fetchNextPage]);
  return {
    routesIds: flattenInfiniteData(data, 'routes').map(({ id }) => id),
    isComplete: data !== undefined && !hasNextPage,
  };
}
