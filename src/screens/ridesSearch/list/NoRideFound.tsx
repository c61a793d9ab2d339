import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { useTranslation } from '@/i18n/useTranslation';

export function NoRideFound() {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'defaultContent.noRideFound' });
  return (
    <Box alignItems="center" padding="m">
      <Text variant="heading3" color="highlighted" textAlign="center" marginBottom="s">
        {t('title')}
      </Text>
      <Text textAlign="center">{t('content')}</Text>
    </Box>
  );
}
