import type { CurrentUserProfileRoutes, NavigationWithin } from '@/app/routes';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { CONTENT_WIDTH } from '@/components/page/contentWidth';
import { Link } from '@/components/page/Link';
import { ScreenHeader } from '@/components/page/ScreenHeader';
import { WebBrowser } from '@/components/page/WebBrowser';
import { Box } from '@/components/primitives/Box';
import { useTheme } from '@/components/theme/useTheme';
import { HELP_CENTRE_URL, PUBLIC_SITE_URL } from '@/core/settings';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavigation } from '@react-navigation/native';
import { ScrollView } from 'react-native';
import { MenuItem } from './MenuItem';

const PAGES = [
  ['termsOfService', `${PUBLIC_SITE_URL}/cgu`],
  ['privacy', `${PUBLIC_SITE_URL}/charte-de-confidentialite`],
  ['legals', `${PUBLIC_SITE_URL}/mentions-legales`],
  ['faq', HELP_CENTRE_URL],
] as const;

export function UsefulInfosScreen() {
  const { t } = useTranslation('profile', { keyPrefix: 'usefulInfos' });
  const { spacing } = useTheme();
  const navigation = useNavigation<NavigationWithin<CurrentUserProfileRoutes>>();
  return (
    <Box flex={1} backgroundColor="background">
      <ScreenHeader showGoBackTouchable label={t('screenHeaderTitle')} />
      <ScrollView contentContainerStyle={[CONTENT_WIDTH, { padding: spacing.m, gap: spacing.s }]}>
        {PAGES.filter(([, url]) => url).map(([name, url]) => (
          <MenuItem key={name} title={t(`entries.${name}`)} onPress={() => WebBrowser.openBrowser(url)} />
        ))}
        <PressableHighlight
          role="link"
          alignSelf="center"
          marginTop="xl"
          hitSlop={12}
          onPress={() => navigation.navigate('TechnicalInfos')}
        >
          <Link color="highlighted" displayArrow={false}>
            {t('seeTechnicalInfos')}
          </Link>
        </PressableHighlight>
      </ScrollView>
    </Box>
  );
}
