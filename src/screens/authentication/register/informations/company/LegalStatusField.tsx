import { ControlledSelect } from '@/forms/fields/ControlledSelect';
import { useTranslation } from '@/i18n/useTranslation';

export function LegalStatusField() {
  const { t } = useTranslation('authentication', {
    keyPrefix: 'register.steps.informations.fields.companyLegalStatus',
  });
  const { t: tStatus } = useTranslation('commons', { keyPrefix: 'legalStatuses' });
  return (
    <ControlledSelect
      controllerName="companyLegalStatus"
      label={t('label')}
      placeholder={t('placeholder')}
      items={{
        business: { label: tStatus('business') },
        soletrader: { label: tStatus('soletrader') },
      }}
      marginTop="m"
    />
  );
}
