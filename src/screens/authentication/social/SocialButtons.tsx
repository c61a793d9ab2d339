import { Loading } from '@/components/buttons/Loading';
import { WebBrowser } from '@/components/page/WebBrowser';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { invalidateCurrentUser } from '@/queries/invalidate';
import { handleSecretsSet } from '@/session/sessionHeaders';
import { useCurrentUser } from '@/session/useCurrentUser';
import { useState } from 'react';
import { SOCIAL_BUTTON_DIMENSION, SocialButton } from './SocialButton';
import { SOCIAL_BUTTONS_DATA, SocialButtonsPlatform } from './socialButtonsData';
import { getSecretsFromReturnLink, getStartPage, RETURN_LINK } from './socialSignIn';

/** Signs in, or starts an account, through the pages of another service. */
export function SocialButtons() {
  const { t } = useTranslation();
  const { currentUser, isFetching, isError } = useCurrentUser();
  const [outcome, setOutcome] = useState<'session' | 'failure'>();

  const signIn = async (platform: SocialButtonsPlatform) => {
    try {
      const page = getStartPage(SOCIAL_BUTTONS_DATA[platform].endpoint);
      const result = await WebBrowser.openAuthSessionAsync(page, RETURN_LINK);
      // Closing the page changes nothing.
      if (result.type !== 'success') return;
      handleSecretsSet(getSecretsFromReturnLink(result.url));
      setOutcome('session');
      // Asked already for an earlier session, in vain, the server is not asked again by itself.
      void invalidateCurrentUser();
    } catch {
      setOutcome('failure');
    }
  };

  // The session says nothing about its user, whom the server is asked for.
  const isWaitingForUser = outcome === 'session' && !currentUser;
  const hasFailed = outcome === 'failure' || (isWaitingForUser && isError && !isFetching);

  return (
    <Box alignItems="center">
      {hasFailed && (
        <Text color="error" textAlign="center" marginBottom="m" role="alert">
          {t('anErrorOccurred')}
        </Text>
      )}
      {isWaitingForUser && isFetching ? (
        <Box height={SOCIAL_BUTTON_DIMENSION} justifyContent="center">
          <Loading />
        </Box>
      ) : (
        <Box flexDirection="row" justifyContent="center" flexWrap="wrap">
          {Object.values(SocialButtonsPlatform).map((platform) => (
            <SocialButton
              key={platform}
              platform={platform}
              marginHorizontal="l"
              onPress={() => signIn(platform)}
            />
          ))}
        </Box>
      )}
    </Box>
  );
}
