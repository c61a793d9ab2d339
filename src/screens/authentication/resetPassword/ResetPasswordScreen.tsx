import { Button } from '@/components/buttons/Button';
import { ScreenHeader } from '@/components/page/ScreenHeader';
import { ScrollViewWithInputs } from '@/components/page/ScrollViewWithInputs';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { AuthenticationRoutes } from '../authenticationRoutes';
import { ResetPasswordForm } from './ResetPasswordForm';

const MAX_WIDTH = 500;

export function ResetPasswordScreen() {
  const { t } = useTranslation('authentication', { keyPrefix: 'forgotPassword' });
  const { navigate } = useNavigation<NavigationProp<AuthenticationRoutes>>();
  const { bottom, left, right } = useSafeAreaInsets();

  return (
    <Box flex={1} backgroundColor="background">
      <ScreenHeader label={t('screenHeaderTitle')} showGoBackTouchable />
      <ScrollViewWithInputs
        contentContainerStyle={{
          flexGrow: 1,
          paddingBottom: bottom,
          paddingLeft: left,
          paddingRight: right,
        }}
      >
        <Box flexGrow={1} alignSelf="center" width="100%" maxWidth={MAX_WIDTH} padding="m">
          <Box flexGrow={1} marginBottom="l">
            <Text marginBottom="m">{t('hint')}</Text>
            <ResetPasswordForm />
          </Box>
          <Button variant="contained" color="secondary" onPress={() => navigate('RegisterStack')}>
            {t('registerLinkLabel')}
          </Button>
        </Box>
      </ScrollViewWithInputs>
    </Box>
  );
}
