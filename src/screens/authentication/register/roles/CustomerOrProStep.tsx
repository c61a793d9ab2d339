import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import { StepFooter } from '@/forms/wizard/StepFooter';
import { useTranslation } from '@/i18n/useTranslation';
import { RegisterProgressionStepper } from '../RegisterProgressionStepper';
import { RegisterStepLayout } from '../RegisterStepLayout';
import { CUSTOMER_OR_PRO_KINDS_VALUES } from './kinds';
import { KindField } from './KindField';

export function CustomerOrProStep() {
  const { t } = useTranslation('authentication', { keyPrefix: 'register.steps.customerOrPro' });
  return (
    <RegisterStepLayout footer={<StepFooter />}>
      <RegisterProgressionStepper />
      <FieldsSectionTitle>{t('title')}</FieldsSectionTitle>
      <KindField
        title={t('title')}
        kinds={CUSTOMER_OR_PRO_KINDS_VALUES}
        getLabel={(kind) => t(`fields.kind.kinds.${kind}`)}
      />
    </RegisterStepLayout>
  );
}
