import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import { StepFooter } from '@/forms/wizard/StepFooter';
import { useTranslation } from '@/i18n/useTranslation';
import { RegisterProgressionStepper } from '../RegisterProgressionStepper';
import { RegisterStepLayout } from '../RegisterStepLayout';
import { SENDER_OR_RIDER_KINDS_VALUES } from './kinds';
import { KindField } from './KindField';

export function SenderOrRiderStep() {
  const { t } = useTranslation('authentication', { keyPrefix: 'register.steps.senderOrRider' });
  return (
    <RegisterStepLayout footer={<StepFooter />}>
      <RegisterProgressionStepper />
      <FieldsSectionTitle>{t('title')}</FieldsSectionTitle>
      <KindField
        title={t('title')}
        kinds={SENDER_OR_RIDER_KINDS_VALUES}
        getLabel={(kind) => t(`fields.kind.kinds.${kind}`)}
      />
    </RegisterStepLayout>
  );
}
