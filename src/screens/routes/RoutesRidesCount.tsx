import { Loading } from '@/components/buttons/Loading';
import { Card } from '@/components/cards/Card';
import { GoToSearchButton } from '@/components/navigation/GoToSearchButton';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { useActiveRoutes } from '@/queries/paged/useActiveRoutes';
import { useInfiniteSearchRides } from '@/queries/ridesSearch/useInfiniteSearchRides';
import { useCurrentUser } from '@/session/useCurrentUser';

/** The number of rides that match any active alert. */
export function RoutesRidesCount() {
  const { t } = useTranslation('routes');
  const { query, routesIds, isComplete } = useActiveRoutes();
  // If a page of alerts fails to load, count the rides of the others.
  const isReady = isComplete || query.isFetchNextPageError;
  const { currentUser } = useCurrentUser();
  const { data, isLoading } = useInfiniteSearchRides({
    role: currentUser?.role,
    routesIds,
    options: { enabled: isReady && routesIds.length > 0, gcTime: 0 },
  });
  // While the alerts load, show the card if the carrier has ever created one: a card that appears later would push the
  // list down.
  const hasRoutes = query.isLoading ? Boolean(currentUser?.routes_created) : routesIds.length > 0;
  if (!hasRoutes) return null;
  const ridesCount = data?.pages[0]?.meta?.total_count;
  const isCounting = isLoading || !isReady;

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
              {isCounting && <Loading />}
              <Text variant="heading3" color="primary">
                {t('routesRidesCount.ridesCount.title', { ridesCount: ridesCount ?? '' })}
              </Text>
            </Box>
            <Text textAlign="center">{t('routesRidesCount.ridesCount.subTitle')}</Text>
          </>
        )}
      </Card>
      {ridesCount !== 0 && (
        <GoToSearchButton
          disabled={isCounting}
          marginTop="m"
          params={{ selectedQuickFilter: { id: 'userRoutes', routesIds } }}
        >
          {t('routesRidesCount.goToSearchRidesUserRoutesFilterButton')}
        </GoToSearchButton>
      )}
      <Text role="heading" variant="heading3" color="highlighted" marginTop="m">
        {t('myRoutes')}
      </Text>
    </Box>
  );
}
