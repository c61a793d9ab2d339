import { useTranslation } from '@/i18n/useTranslation';
import { CUSTOMER_OR_PRO_KINDS_VALUES } from './kinds';
import { KindStep } from './KindStep';

export function CustomerOrProStep() {
  const { t } = useTranslation('authentication', { keyPrefix: 'register.steps.customerOrPro' });
  return (
    <KindStep
      title={t('title')}
      kinds={CUSTOMER_OR_PRO_KINDS_VALUES}
      getLabel={(kind) => t(`fields.kind.kinds.${kind}`)}
    />
  );
}
