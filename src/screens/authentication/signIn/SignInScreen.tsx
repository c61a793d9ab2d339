import { Button } from '@/components/buttons/Button';
import { Logo } from '@/components/buttons/Logo';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { ShortDivider } from '@/components/page/Divider';
import { Link } from '@/components/page/Link';
import { ScrollViewWithInputs } from '@/components/page/ScrollViewWithInputs';
import { WebBrowser } from '@/components/page/WebBrowser';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { useIsTablet } from '@/components/theme/useIsTablet';
import { useTheme } from '@/components/theme/useTheme';
import { HELP_CENTRE_URL, PUBLIC_SITE_URL } from '@/core/settings';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { AuthenticationRoutes } from '../authenticationRoutes';
import { OrDivider } from '../OrDivider';
import { SocialButtons } from '../social/SocialButtons';
import { SignInForm } from './SignInForm';

export function SignInScreen() {
  const { t } = useTranslation('authentication', { keyPrefix: 'signIn' });
  const { navigate } = useNavigation<NavigationProp<AuthenticationRoutes>>();
  const isTablet = useIsTablet();
  const { spacing } = useTheme();
  const insets = useSafeAreaInsets();

  return (
    <Box testID="sign-in-screen" flex={1} alignItems="center" backgroundColor="background">
      <ScrollViewWithInputs
        // On tablets, the content fits on the screen: scroll only if it does not.
        alwaysBounceVertical={!isTablet}
        style={{ width: '100%', maxWidth: 500 }}
        contentContainerStyle={{
          flexGrow: 1,
          alignItems: 'center',
          paddingTop: insets.top + spacing.lToXl,
          paddingLeft: insets.left + spacing.sToM,
          paddingRight: insets.right + spacing.sToM,
          paddingBottom: insets.bottom === 0 ? spacing.m : insets.bottom + spacing.xs,
        }}
      >
        <Logo marginBottom="lToXl" />
        <Text color="highlighted" textAlign="center" marginBottom="l">
          {t('signInWithPlatform')}
        </Text>
        <SocialButtons />
        <OrDivider marginVertical="lToXl" />
        <Box width="100%">
          <SignInForm />
        </Box>
        <ShortDivider marginVertical="l" />
        <Button variant="contained" color="secondary" width="100%" onPress={() => navigate('RegisterStack')}>
          {t('registerLinkLabel')}
        </Button>
        <SmallLinks />
      </ScrollViewWithInputs>
    </Box>
  );
}

const SIGN_IN_SCREEN_LINKS = { faq: HELP_CENTRE_URL, contact: `${PUBLIC_SITE_URL}/contact` };

/** Links to the help centre and the contact page. */
function SmallLinks() {
  return (
    <Box flexGrow={1} justifyContent="flex-end" marginTop="l">
      <Box flexDirection="row" alignItems="center">
        {HELP_CENTRE_URL ? (
          <>
            <SmallLink page="faq" />
            <Text> - </Text>
          </>
        ) : null}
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
