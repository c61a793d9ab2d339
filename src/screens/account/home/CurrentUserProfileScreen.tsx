import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { CONTENT_WIDTH } from '@/components/page/contentWidth';
import { FloatingFooter } from '@/components/page/FloatingFooter';
import { requestStoreReview } from '@/components/page/openUrl';
import { ScreenHeader } from '@/components/page/ScreenHeader';
import { WebBrowser } from '@/components/page/WebBrowser';
import { Box } from '@/components/primitives/Box';
import { useTheme } from '@/components/theme/useTheme';
import { PUBLIC_SITE_URL } from '@/core/settings';
import { useTranslation } from '@/i18n/useTranslation';
import { useHasFirstTryEnded } from '@/queries/mergedFetchStates';
import { useInfiniteTransactions } from '@/queries/paged/useInfiniteTransactions';
import { CurrentUserProfilePayments } from '@/screens/money/CurrentUserBalanceSurface';
import { useGoToPublicUserProfileHandlers } from '@/screens/profiles/useGoToPublicUserProfileHandlers';
import { UserProfileSummary } from '@/screens/profiles/UserProfileSummary';
import type { User } from '@/api/records/user';
import { useCurrentUser } from '@/session/useCurrentUser';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { MenuItem } from '../MenuItem';
import { CurrentUserProfileContentSkeleton } from './CurrentUserProfileContentSkeleton';
import { CurrentUserProfileDashboard, useActivity } from './CurrentUserProfileDashboard';
import { CurrentUserProfileSettings } from './CurrentUserProfileSettings';
import { ReferralButton } from './ReferralButton';

/** First screen of the "Menu" tab: the profile, activity and payments, and links to the account's screens. */
export function CurrentUserProfileScreen() {
  const { t } = useTranslation('profile', { keyPrefix: 'currentUserProfile' });
  const { spacing } = useTheme();
  const { currentUser } = useCurrentUser();
  const [footerHeight, setFooterHeight] = useState<number>(spacing.m);
  return (
    <Box flex={1} backgroundColor="background">
      <ScreenHeader label={t('screenHeaderTitle')} />
      <CurrentUserProfileContent paddingBottom={footerHeight} />
      {currentUser?.referral_code && (
        <FloatingFooter alignItems="flex-end" paddingHorizontal="sToM" onHeightChange={setFooterHeight}>
          <ReferralButton referralCode={currentUser.referral_code} />
        </FloatingFooter>
      )}
    </Box>
  );
}

function CurrentUserProfileContent({ paddingBottom }: { paddingBottom: number }) {
  const { spacing } = useTheme();
  const { currentUser } = useCurrentUser();
  const transactions = useInfiniteTransactions({ types: ['received_wtw'], perPage: 1 });
  const activity = useActivity();
  // Show the page even if a query fails, so that the user can sign out.
  const hasFirstTryEnded = useHasFirstTryEnded(transactions, activity.query);
  if (!currentUser || !hasFirstTryEnded) return <CurrentUserProfileContentSkeleton />;

  return (
    <ScrollView contentContainerStyle={[CONTENT_WIDTH, { padding: spacing.m, paddingBottom }]}>
      <CurrentUserProfileSummary user={currentUser} />
      <CurrentUserProfileDashboard marginVertical="l" />
      <CurrentUserProfilePayments marginBottom="l" />
      <CurrentUserProfileSettings marginBottom="lToXl" />
      <CurrentUserProfileCTAs />
    </ScrollView>
  );
}

function CurrentUserProfileSummary({ user }: { user: User }) {
  const handlers = useGoToPublicUserProfileHandlers({ userId: user.id });
  return (
    <PressableHighlight {...handlers}>
      <UserProfileSummary user={user} displayArrow />
    </PressableHighlight>
  );
}

function CurrentUserProfileCTAs() {
  const { t } = useTranslation('profile', { keyPrefix: 'currentUserProfile.ctas.entries' });
  const entries = {
    contact: () => WebBrowser.openBrowser(`${PUBLIC_SITE_URL}/contact`),
    storeReview: requestStoreReview,
  };
  return (
    <Box gap="s">
      {(['contact', 'storeReview'] as const).map((name) => (
        <MenuItem key={name} title={t(name)} onPress={entries[name]} />
      ))}
    </Box>
  );
}
