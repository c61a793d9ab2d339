import { IllustratedError } from '@/components/buttons/IllustratedError';
import { useTranslation } from '@/i18n/useTranslation';

/** Goes away by itself when the device is connected again. */
export function NoNetworkAccessScreen() {
  const { t } = useTranslation();
  return <IllustratedError message={t('needNetworkAccess')} showGoBackButton={false} />;
}
