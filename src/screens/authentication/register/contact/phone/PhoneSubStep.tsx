import { Card } from '@/components/cards/Card';
import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import { Box } from '@/components/primitives/Box';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { Text } from '@/components/primitives/Text';
import { ControlledPhoneField } from '@/forms/fields/ControlledPhoneField';
import { useSubmitKey } from '@/forms/wizard/StepSubmitContext';
import { useTranslation } from '@/i18n/useTranslation';
import TextMessageIcon from '@assets/icons/message-text.svg';
import { RegisterProgressionStepper } from '../../RegisterProgressionStepper';
import { RegisterStepLayout } from '../../RegisterStepLayout';
import { PhoneSubStepFooter } from './PhoneSubStepFooter';

export function PhoneSubStep() {
  const { t } = useTranslation('authentication', { keyPrefix: 'register.steps.contact.substeps.phone' });
  const submitKey = useSubmitKey();

  return (
    <RegisterStepLayout footer={<PhoneSubStepFooter />}>
      <RegisterProgressionStepper />
      <FieldsSectionTitle>{t('title')}</FieldsSectionTitle>
      <Card color="secondary" marginBottom="sToM">
        {t('info')}
      </Card>
      <ControlledPhoneField controllerName="phone" marginBottom="m" {...submitKey} />
      <Box flexDirection="row" alignItems="center" gap="s">
        <SvgIcon icon={TextMessageIcon} />
        <Text variant="bodySmall" flex={1}>
          {t('actionInfo')}
        </Text>
      </Box>
    </RegisterStepLayout>
  );
}
