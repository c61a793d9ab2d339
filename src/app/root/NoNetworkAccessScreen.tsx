import { IllustratedError } from '@/components/buttons/IllustratedError';
import { Box } from '@/components/primitives/Box';
import { useTranslation } from '@/i18n/useTranslation';

/** Goes away by itself when the device is connected again. */
export function NoNetworkAccessScreen() {
  const { t } = useTranslation();

  return (
    <Box flex={1} justifyContent="center" backgroundColor="background">
      <IllustratedError message={t('needNetworkAccess')} showGoBackButton={false} />
    </Box>
  );
}
