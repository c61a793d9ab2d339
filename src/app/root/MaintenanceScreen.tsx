import { Logo } from '@/components/buttons/Logo';
import { Text } from '@/components/primitives/Text';
import { useTranslation } from '@/i18n/useTranslation';
import MaintenanceIllustration from '@assets/illustrations/maintenance.svg';

/** Shown while the server says that it is down; goes away with the next check that finds it up. */
export function MaintenanceScreen() {
  const { t } = useTranslation('commons', { keyPrefix: 'maintenance' });

  return (
    <>
      <Logo marginBottom="xl" />
      <MaintenanceIllustration />
      <Text role="heading" variant="heading1" color="highlighted" textAlign="center" marginTop="xl">
        {t('title')}
      </Text>
      <Text textAlign="center" marginTop="l">
        {t('description')}
      </Text>
    </>
  );
}
