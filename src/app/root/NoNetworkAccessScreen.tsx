import { IllustratedError } from '@/components/buttons/IllustratedError';
import { Box } from '@/components/primitives/Box';
import { useTranslation } from '@/i18n/useTranslation';
import { holdBackButton } from '@/platform/back-button/hold';
import { TopLayer } from '@/platform/top-layer';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { Keyboard } from 'react-native';

/**
 * Covers the app until the device is connected again, and leaves what lies below as it was: a tunnel on the way must
 * not cost anybody what they have typed.
 */
export function NoNetworkAccessScreen() {
  const { t } = useTranslation();
  const queryClient = useQueryClient();

  useEffect(() => {
    Keyboard.dismiss();
    return holdBackButton();
  }, []);
  useEffect(() => () => void queryClient.refetchQueries({ type: 'active', stale: true }), [queryClient]);

  return (
    <TopLayer>
      <Box flex={1} justifyContent="center" backgroundColor="background">
        <IllustratedError message={t('needNetworkAccess')} showGoBackButton={false} />
      </Box>
    </TopLayer>
  );
}
