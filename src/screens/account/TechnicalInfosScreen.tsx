import type { CurrentUserProfileRoutes, NavigationWithin } from '@/app/routes';
import { Button } from '@/components/buttons/Button';
import { CONTENT_WIDTH } from '@/components/page/contentWidth';
import { ScreenHeader } from '@/components/page/ScreenHeader';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { useTheme } from '@/components/theme/useTheme';
import { useCopyText } from '@/components/toast/useCopyText';
import { ENVIRONMENT_VARIABLES } from '@/core/settings';
import { useTranslation } from '@/i18n/useTranslation';
import { configuration } from '@/platform/configuration';
import { runningUpdate } from '@/platform/updates';
import { useNavigation } from '@react-navigation/native';
import { ScrollView } from 'react-native';

/** What the support team needs to know about the installed app, in the order of the list and of the copied text. */
const TECHNICAL_INFOS_DATA = {
  name: configuration.name,
  version: configuration.version,
  runtimeVersion: configuration.runtimeVersion,
  isEmergencyLaunch: runningUpdate.isEmergencyLaunch,
  channel: runningUpdate.channel,
  updateId: runningUpdate.id,
  scheme: configuration.appLink.replace('://', ''),
  buildNumber: configuration.buildNumber,
};

type Row = keyof typeof TECHNICAL_INFOS_DATA;

export function TechnicalInfosScreen() {
  const { t } = useTranslation('technicalInfos');
  const { spacing } = useTheme();
  const navigation = useNavigation<NavigationWithin<CurrentUserProfileRoutes>>();
  const copyText = useCopyText();

  return (
    <Box flex={1} backgroundColor="background">
      <ScreenHeader showGoBackTouchable label={t('screenHeaderTitle')} />
      <ScrollView contentContainerStyle={[CONTENT_WIDTH, { padding: spacing.l }]}>
        {ENVIRONMENT_VARIABLES.env !== 'production' && (
          <Button
            variant="contained"
            color="secondary"
            marginBottom="s"
            onPress={() => navigation.navigate('DeveloperStack')}
          >
            Dev screen
          </Button>
        )}
        <Button
          variant="contained"
          color="secondary"
          marginBottom="xl"
          onPress={() => copyText(JSON.stringify(TECHNICAL_INFOS_DATA), { type: 'info', title: t('copied') })}
        >
          {t('copyInfos')}
        </Button>
        {(Object.keys(TECHNICAL_INFOS_DATA) as Row[]).map((row) => (
          <Text key={row} marginBottom="m">
            <Text color="highlighted">{`${t(`keys.${row}`)} : `}</Text>
            {String(TECHNICAL_INFOS_DATA[row] ?? '?')}
          </Text>
        ))}
      </ScrollView>
    </Box>
  );
}
