import { WebBrowser } from '@/components/page/WebBrowser';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { handleSecretsSet } from '@/session/sessionHeaders';
import { useState } from 'react';
import { SocialButton } from './SocialButton';
import { SOCIAL_BUTTONS_DATA, SocialButtonsPlatform } from './socialButtonsData';
import { getSecretsFromReturnLink, getStartPage, RETURN_LINK } from './socialSignIn';

/** Signs in, or starts an account, through the pages of another service. */
export function SocialButtons() {
  const { t } = useTranslation();
  const [hasFailed, setHasFailed] = useState(false);

  const signIn = async (platform: SocialButtonsPlatform) => {
    try {
      const page = getStartPage(SOCIAL_BUTTONS_DATA[platform].endpoint);
      const result = await WebBrowser.openAuthSessionAsync(page, RETURN_LINK);
      // Closing the page changes nothing.
      if (result.type !== 'success') return;
      const secrets = getSecretsFromReturnLink(result.url);
      setHasFailed(false);
      handleSecretsSet(secrets);
    } catch {
      setHasFailed(true);
    }
  };

  return (
    <Box alignItems="center">
      {hasFailed && (
        <Text color="error" textAlign="center" marginBottom="m" role="alert">
          {t('anErrorOccurred')}
        </Text>
      )}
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
    </Box>
  );
}
