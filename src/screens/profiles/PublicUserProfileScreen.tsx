import type { UserRole } from '@/api/enumerations/users';
import type { Ride } from '@/api/records/ride';
import type { RideRating } from '@/api/records/rideRating';
import type { Route } from '@/api/records/route';
import type { PublicProfile } from '@/api/records/userSummary';
import type { RouteOf } from '@/app/routes';
import { Card, CardText } from '@/components/cards/Card';
import { CONTENT_WIDTH } from '@/components/page/contentWidth';
import { ScreenHeader } from '@/components/page/ScreenHeader';
import { useFetchStateElements } from '@/components/page/useFetchStateElements';
import { Box } from '@/components/primitives/Box';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { Text } from '@/components/primitives/Text';
import { useTheme } from '@/components/theme/useTheme';
import { isTextLarge } from '@/components/theme/isTextLarge';
import { useTranslation } from '@/i18n/useTranslation';
import { useMergedStatesFromFetchers } from '@/queries/mergedFetchStates';
import { flattenInfiniteData } from '@/queries/paged/pages';
import { usePublicProfile } from '@/queries/usePublicProfile';
import UnverifiedIcon from '@assets/icons/unverified.svg';
import VerifiedIcon from '@assets/icons/verified.svg';
import { useRoute } from '@react-navigation/native';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { RoutesItem } from '../routes/card/RoutesItem';
import { getProfileFacts } from './getProfileFacts';
import { PublicUserProfileSection } from './PublicUserProfileSection';
import { useInfiniteUserRatings } from '@/queries/paged/useInfiniteUserRatings';
import { useInfiniteUserRides } from '@/queries/paged/useInfiniteUserRides';
import { useInfiniteUserRoutes } from '@/queries/paged/useInfiniteUserRoutes';
import { RatingsListItem } from './RatingsListItem';
import { UserProfileSummary } from './UserProfileSummary';
import { UserRideItem } from './UserRideItem';

/** Do not cache the profile: each visit loads it again. */
const OPTIONS = { gcTime: 0 };

/** A user's public profile, with the first of their ratings, rides and routes. */
export function PublicUserProfileScreen() {
  const { userId } = useRoute<RouteOf<'PublicUserProfile'>>().params;
  const { t } = useTranslation('profile', { keyPrefix: 'publicProfile' });

  const profile = usePublicProfile({ userId, options: OPTIONS });
  const ratings = useInfiniteUserRatings({ userId, options: OPTIONS });
  const rides = useInfiniteUserRides({ userId, options: OPTIONS });
  const routes = useInfiniteUserRoutes({ userId, options: OPTIONS });
  const fetchState = useFetchStateElements(
    useMergedStatesFromFetchers({ queries: [profile, ratings, rides, routes] }),
  );

  return (
    <Box flex={1} backgroundColor="background">
      <ScreenHeader showGoBackTouchable label={t('screenHeaderTitle')} />
      {profile.data && ratings.data && rides.data && routes.data ? (
        <PublicUserProfileContent
          profile={profile.data}
          ratings={flattenInfiniteData(ratings.data, 'ratings')}
          ratingsCount={ratings.data.pages[0]?.total_count}
          rides={flattenInfiniteData(rides.data, 'rides')}
          ridesCount={rides.data.pages[0]?.total}
          routes={flattenInfiniteData(routes.data, 'routes')}
          routesCount={routes.data.pages[0]?.total_count}
        />
      ) : (
        fetchState
      )}
    </Box>
  );
}

interface PublicUserProfileContentProps {
  profile: PublicProfile;
  ratings: RideRating[];
  ratingsCount?: number;
  rides: Ride[];
  ridesCount?: number;
  routes: Route[];
  routesCount?: number;
}

/** The roles that send parcels, and below them those that carry. Customers do both. */
const SENDERS: readonly UserRole[] = ['customer', 'shop_owner', 'developer'];
const CARRIERS: readonly UserRole[] = ['customer', 'company_owner'];

function PublicUserProfileContent({
  profile,
  ratings,
  ratingsCount,
  rides,
  ridesCount,
  routes,
  routesCount,
}: PublicUserProfileContentProps) {
  const { t } = useTranslation('profile', { keyPrefix: 'publicProfile' });
  const { spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { user } = profile;
  const shownRides = SENDERS.includes(user.role) ? rides : [];
  const shownRoutes = CARRIERS.includes(user.role) ? routes : [];

  return (
    <ScrollView
      contentContainerStyle={{ ...CONTENT_WIDTH, padding: spacing.m, paddingBottom: spacing.m + bottom }}
    >
      <UserProfileSummary user={user} displayLastSignInDate />
      <PublicProfileInfos profile={profile} />
      {ratings.length + shownRides.length + shownRoutes.length === 0 && (
        <Text variant="bodySmall" textAlign="center" marginTop="xl">
          {t('noActivity', { firstName: user.firstname })}
        </Text>
      )}
      <PublicUserProfileSection
        userId={user.id}
        kind="ratings"
        items={ratings}
        count={ratingsCount}
        renderItem={(rating) => <RatingsListItem rating={rating} />}
      />
      <PublicUserProfileSection
        userId={user.id}
        kind="rides"
        items={shownRides}
        count={ridesCount}
        renderItem={(ride) => <UserRideItem ride={ride} />}
      />
      <PublicUserProfileSection
        userId={user.id}
        kind="routes"
        items={shownRoutes}
        count={routesCount}
        renderItem={(route) => <RoutesItem route={route} />}
      />
    </ScrollView>
  );
}

const FACT_ICON_SIZE = 14;

function PublicProfileInfos({ profile }: { profile: PublicProfile }) {
  const { t } = useTranslation('profile', { keyPrefix: 'publicProfile.infos.labels' });
  return (
    <Card flexDirection="row" flexWrap="wrap" rowGap="s" marginTop="l">
      {getProfileFacts(profile).map(({ label, count = 1, isVerified }) => (
        <Box
          key={label}
          width={isTextLarge() ? '100%' : '50%'}
          flexDirection="row"
          alignItems="center"
          paddingRight="s"
        >
          <SvgIcon
            icon={isVerified ? VerifiedIcon : UnverifiedIcon}
            width={FACT_ICON_SIZE}
            height={FACT_ICON_SIZE}
            color={isVerified ? 'iconSuccess' : 'iconDefault'}
            marginRight="s"
          />
          <CardText variant="bodySmall" flexShrink={1}>
            {t(label, { count })}
          </CardText>
        </Box>
      ))}
    </Card>
  );
}
