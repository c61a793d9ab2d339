import type { Ride } from '@/api/records/ride';
import type { RouteOf, StackNavigation } from '@/app/routes';
import { ACCESSIBILITY_NAMES } from '@/components/accessibilityNames';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { ScreenHeader } from '@/components/page/ScreenHeader';
import { ScreenHeaderTitle } from '@/components/page/ScreenHeaderTitle';
import { useHardwareBackPress } from '@/components/page/useHardwareBackPress';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { useTheme } from '@/components/theme/useTheme';
import { useCopyText } from '@/components/toast/useCopyText';
import { Analytics, AnalyticsEventType } from '@/core/analytics';
import { ROOT_URL } from '@/core/settings';
import { useTranslation } from '@/i18n/useTranslation';
import { shareContent } from '@/platform/share';
import { operatingSystem } from '@/platform/system';
import ShareIcon from '@assets/icons/share.svg';
import { useNavigation, useRoute } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { RideActionsHandle } from './changes/RideActionsHandle';
import type { CurrentUserRelationToRide } from './states/currentUserRelationsToRide';
import { RideContext, useRidePage } from './RideContext';

/**
 * The header of a ride's page. It also renders while the page loads or after it has failed, so that the user can go
 * back.
 */
export function RideHeader({ canShare }: { canShare: boolean }) {
  const { ride, offer } = use(RideContext);
  const { fromPublishRide } = useRoute<RouteOf<'Ride'>>().params;
  const navigation = useNavigation<StackNavigation>();

  /** Goes to the user's rides if going back would reopen the publishing wizard or close the app, and returns true. */
  const goToOwnRides = () => {
    if (!fromPublishRide && navigation.canGoBack()) return false;
    navigation.replace('ConnectedBottomTab', { screen: 'UserRelatedRides', params: {} });
    return true;
  };
  useHardwareBackPress(goToOwnRides);
  useEffect(() => {
    // Disable the swipe, which would go back to the publishing wizard.
    if (fromPublishRide) navigation.setOptions({ gestureEnabled: false });
  }, [navigation, fromPublishRide]);

  return (
    <ScreenHeader
      showGoBackTouchable
      onGoBackTouchablePress={() => goToOwnRides() || navigation.goBack()}
      label={
        <ScreenHeaderTitle animated variant="heading2" numberOfLines={2}>
          {ride?.title}
        </ScreenHeaderTitle>
      }
    >
      {canShare && <ShareRideAction />}
      <RideActionsHandle ride={ride} offer={offer} marginLeft="m" />
    </ScreenHeader>
  );
}

const ICON_SIZE = 22;

/** The names of the page in analytics. */
const RELATION_TO_RIDE_TO_ANALYTICS_PAGE_TYPE = {
  none: 'public-ride',
  owner: 'my-ride',
  rider: 'my-delivery',
} as const satisfies Record<CurrentUserRelationToRide, string>;

const LINK_SOURCES = { android: 'velmaro_android', ios: 'velmaro_ios' } as const;

function ShareRideAction() {
  const { t } = useTranslation('rides', { keyPrefix: 'ride.shareAction' });
  const { ride, currentUserRelationToRide = 'none' } = useRidePage();
  const { colors } = useTheme();
  const copyText = useCopyText();

  const share = async () => {
    const url = getPublicRideUrl(ride);
    const result = await shareContent({ message: t('message'), url, tintColor: colors.primary }).catch(
      () => 'dismissed' as const,
    );
    if (result === 'dismissed') return;
    if (result === 'unavailable') await copyText(url, { type: 'success', title: t('linkCopied') });
    await Analytics.logEvent(AnalyticsEventType.RideSharingClick, {
      pagetype: RELATION_TO_RIDE_TO_ANALYTICS_PAGE_TYPE[currentUserRelationToRide],
    });
  };

  return (
    <PressableHighlight aria-label={ACCESSIBILITY_NAMES.share} hitSlop={20} onPress={() => void share()}>
      <SvgIcon icon={ShareIcon} width={ICON_SIZE} height={ICON_SIZE} color="primary" />
    </PressableHighlight>
  );
}

/** The ride's page on the web site, which opens without an account. */
function getPublicRideUrl({ slug, id }: Pick<Ride, 'slug' | 'id'>): string {
  const query = `utm_source=${LINK_SOURCES[operatingSystem]}&utm_medium=referral`;
  return `${ROOT_URL}/ride-public/${encodeURIComponent(slug)}-${id}?${query}`;
}
