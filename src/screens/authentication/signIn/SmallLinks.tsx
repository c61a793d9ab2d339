import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { Link } from '@/components/page/Link';
import { WebBrowser } from '@/components/page/WebBrowser';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { HELP_CENTRE_URL, ROOT_URL } from '@/core/settings';
import { useTranslation } from '@/i18n/useTranslation';

const SIGN_IN_SCREEN_LINKS = { faq: HELP_CENTRE_URL, contact: `${ROOT_URL}/contact` };

/** Help for those who cannot get in, at the foot of the screen. */
export function SmallLinks() {
  return (
    <Box flexGrow={1} justifyContent="flex-end" marginTop="l">
      <Box flexDirection="row" alignItems="center">
        <SmallLink page="faq" />
        <Text> - </Text>
        <SmallLink page="contact" />
      </Box>
    </Box>
  );
}

function SmallLink({ page }: { page: keyof typeof SIGN_IN_SCREEN_LINKS }) {
  const { t } = useTranslation('authentication', { keyPrefix: 'signIn.smallLinks' });

  return (
    <PressableHighlight
      role="link"
      hitSlop={12}
      onPress={() => WebBrowser.openBrowser(SIGN_IN_SCREEN_LINKS[page])}
    >
      <Link color="highlighted" displayArrow={false}>
        {t(page)}
      </Link>
    </PressableHighlight>
  );
}
