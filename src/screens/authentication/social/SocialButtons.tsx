import { Loading } from '@/components/buttons/Loading';
import { PressableHighlight, type PressableHighlightProps } from '@/components/buttons/PressableHighlight';
import { WebBrowser } from '@/components/page/WebBrowser';
import { Box } from '@/components/primitives/Box';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { Text } from '@/components/primitives/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { incomingLinks } from '@/platform/links';
import { invalidateCurrentUser } from '@/queries/invalidate';
import { handleSecretsSet } from '@/session/sessionHeaders';
import { useCurrentUser } from '@/session/useCurrentUser';
import { useEffect, useEffectEvent, useState } from 'react';
import { SOCIAL_BUTTONS_DATA, SocialButtonsPlatform } from './socialButtonsData';
import {
  expectNoReturn,
  expectReturn,
  getSecretsFromReturnLink,
  getStartPage,
  isExpectedReturn,
  RETURN_LINK,
  takeReturnLink,
} from './socialSignIn';

/** Buttons that sign the user in with an account of another service, or start a registration with it. */
export function SocialButtons() {
  const { t } = useTranslation();
  const { currentUser, isFetching, isError } = useCurrentUser();
  const [outcome, setOutcome] = useState<'session' | 'failure'>();

  const finish = (returnLink: string) => {
    if (!takeReturnLink(returnLink)) return;
    try {
      handleSecretsSet(getSecretsFromReturnLink(returnLink));
      setOutcome('session');
      // Refetch the user: the query may have failed in an earlier session, and does not refetch by itself after that.
      void invalidateCurrentUser();
    } catch {
      setOutcome('failure');
    }
  };

  const signIn = async (platform: SocialButtonsPlatform) => {
    expectReturn();
    try {
      const page = getStartPage(SOCIAL_BUTTONS_DATA[platform].endpoint);
      const result = await WebBrowser.openAuthSessionAsync(page, RETURN_LINK);
      if (result.type === 'success') finish(result.url);
      // The user has closed the page. On Android ("dismiss"), the page may still be open.
      else if (result.type !== 'dismiss') expectNoReturn();
    } catch {
      setOutcome('failure');
    }
  };

  const finishLate = useEffectEvent((link: string | null) => {
    if (link && isExpectedReturn(link)) finish(link);
  });
  useEffect(() => {
    void incomingLinks.getLaunchLink().then((link) => finishLate(link));
    return incomingLinks.listenToLinks((link) => finishLate(link));
  }, []);

  // Wait until the user has been loaded from the server: the return link contains only the session tokens.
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

const SOCIAL_BUTTON_DIMENSION = 45;
const SOCIAL_BUTTON_ICON_DIMENSION = 20;

interface SocialButtonProps extends PressableHighlightProps {
  platform: SocialButtonsPlatform;
}

function SocialButton({ platform, ...props }: SocialButtonProps) {
  const { t } = useTranslation('authentication', { keyPrefix: 'register.steps.email' });
  const { name, icon, backgroundColor, iconColor, borderColor } = SOCIAL_BUTTONS_DATA[platform];

  return (
    <PressableHighlight
      aria-label={t('oAuthTitle', { provider: name })}
      width={SOCIAL_BUTTON_DIMENSION}
      height={SOCIAL_BUTTON_DIMENSION}
      borderRadius="l"
      alignItems="center"
      justifyContent="center"
      backgroundColor={backgroundColor}
      {...(borderColor && { borderColor, borderWidth: 1 })}
      {...props}
    >
      <SvgIcon
        icon={icon}
        width={SOCIAL_BUTTON_ICON_DIMENSION}
        height={SOCIAL_BUTTON_ICON_DIMENSION}
        color={iconColor}
      />
    </PressableHighlight>
  );
}
