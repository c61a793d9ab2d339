import { transformPriceToFormattedPrice } from '@/api/money';
import type { CurrentUserProfileRoutes, NavigationWithin } from '@/app/routes';
import { Loading } from '@/components/buttons/Loading';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { useGoToTab } from '@/components/navigation/useGoToTab';
import { FailedRead } from '@/components/page/FailedRead';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { useTheme } from '@/components/theme/useTheme';
import { upperFirst } from '@/components/upperFirst';
import { formatDate } from '@/i18n/dates';
import { useTranslation } from '@/i18n/useTranslation';
import { useOffersSummary } from '@/queries/useOffersSummary';
import { useRidesSummary } from '@/queries/useRidesSummary';
import { useCurrentUser } from '@/session/useCurrentUser';
import { useCurrentUserRoles } from '@/session/userRelation';
import { useNavigation } from '@react-navigation/native';
import { getActivitySide, getShouldShowEarnings } from './dashboard';
import { DidYouKnowSection, NoActivity } from './NoActivity';

const KEY_PREFIX = 'currentUserProfile.dashboard';

/** Number of rides or deliveries in progress, depending on the user's role. */
export function useActivity() {
  const side = getActivitySide(useCurrentUserRoles());
  const offers = useOffersSummary({ options: { enabled: side === 'offers' } });
  const rides = useRidesSummary({ options: { enabled: side === 'rides' } });
  const query = side === 'offers' ? offers : rides;
  // The server leaves out states without rides or offers: their count is 0.
  const count = query.data && ((side === 'offers' ? offers.data?.accepted : rides.data?.in_progress) ?? 0);
  return { side, count, query };
}

/** Shows what the user has in progress, or else proposes a first step. */
export function CurrentUserProfileDashboard(props: BoxProps) {
  const { t } = useTranslation('profile', { keyPrefix: KEY_PREFIX });
  const goToTab = useGoToTab();
  const { side, count, query } = useActivity();
  const { data, isLoading, error, refetch } = query;

  return (
    <Box {...props}>
      <Text role="heading" variant="heading3" color="highlighted" marginBottom="m">
        {t('title')}
      </Text>
      {!data && error && <FailedRead error={error} refetch={refetch} />}
      {side && count === 0 && (
        <>
          <DidYouKnowSection marginBottom="m" />
          <NoActivity />
        </>
      )}
      {side && (isLoading || Boolean(count)) && (
        <Box flexDirection="row">
          <CurrentUserProfileActivity
            title={String(count)}
            subTitle={t(side === 'offers' ? 'offersSummary' : 'ridesSummary', { count: count ?? 0 })}
            loading={isLoading}
            onPress={() => goToTab({ screen: 'UserRelatedRides' })}
          />
        </Box>
      )}
      <EarningsRow marginTop="m" />
    </Box>
  );
}

function EarningsRow(props: BoxProps) {
  const { t } = useTranslation('profile', { keyPrefix: KEY_PREFIX });
  const navigation = useNavigation<NavigationWithin<CurrentUserProfileRoutes>>();
  const { currentUser } = useCurrentUser();
  const { month_earning: monthEarning = 0, year_earning: yearEarning = 0 } = currentUser ?? {};
  if (!getShouldShowEarnings({ ...useCurrentUserRoles(), monthEarning, yearEarning })) return null;

  const now = new Date();
  const year = now.getFullYear();
  const month = upperFirst(formatDate(now, 'LLLL'));
  const goToTransactions = () => navigation.navigate('Transactions');
  return (
    <Box flexDirection="row" gap="m" {...props}>
      <CurrentUserProfileActivity
        title={`${transformPriceToFormattedPrice(monthEarning)} €`}
        subTitle={t('monthEarning', { month, year, count: monthEarning })}
        onPress={goToTransactions}
      />
      <CurrentUserProfileActivity
        title={`${transformPriceToFormattedPrice(yearEarning)} €`}
        subTitle={t('yearEarning', { year, count: yearEarning })}
        onPress={goToTransactions}
      />
    </Box>
  );
}

interface CurrentUserProfileActivityProps {
  title: string;
  subTitle: string;
  loading?: boolean;
  onPress: () => void;
}

function CurrentUserProfileActivity({
  title,
  subTitle,
  loading = false,
  onPress,
}: CurrentUserProfileActivityProps) {
  const { textVariants } = useTheme();
  return (
    <PressableHighlight
      flex={1}
      alignItems="center"
      borderWidth={1}
      borderColor="secondary"
      borderRadius="s"
      paddingVertical="sToM"
      paddingHorizontal="s"
      onPress={onPress}
    >
      <Box minHeight={textVariants.heading1.lineHeight} justifyContent="center" marginBottom="s">
        {loading ? (
          <Loading color="primary" />
        ) : (
          <Text variant="heading1" color="primary" textAlign="center">
            {title}
          </Text>
        )}
      </Box>
      <Text color="highlighted" textAlign="center">
        {subTitle}
      </Text>
    </PressableHighlight>
  );
}
