import { Card } from '@/components/cards/Card';
import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import { Box } from '@/components/primitives/Box';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { Text } from '@/components/primitives/Text';
import { ControlledPhoneField } from '@/forms/fields/ControlledPhoneField';
import { StepPreviousButton } from '@/forms/wizard/StepButtons';
import { useSubmitKey } from '@/forms/wizard/StepSubmitContext';
import { useTranslation } from '@/i18n/useTranslation';
import TextMessageIcon from '@assets/icons/message-text.svg';
import { use, useState } from 'react';
import { useFormContext } from 'react-hook-form';
import { RegisterStackContext } from '../RegisterStackContext';
import { RegisterProgressionStepper, RegisterStepLayout } from '../RegisterStepLayout';
import { getRolesOfSteps } from '../roles/getRolesOfSteps';
import type { ContactStepValues } from './contactStepData';
import { ContactStepFooter, ContactStepNextButton } from './ContactStepFooter';
import { maybeSendCode } from './phoneVerification';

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
      <ControlledPhoneField<ContactStepValues> controllerName="phone" marginBottom="m" {...submitKey} />
      <Box flexDirection="row" alignItems="center" gap="s">
        <SvgIcon icon={TextMessageIcon} />
        <Text variant="bodySmall" flex={1}>
          {t('actionInfo')}
        </Text>
      </Box>
    </RegisterStepLayout>
  );
}

function PhoneSubStepFooter() {
  const { t } = useTranslation('authentication');
  const [error, setError] = useState<Error>();
  const { stepsValues } = use(RegisterStackContext);
  const { setValue } = useFormContext<ContactStepValues>();
  const { role } = getRolesOfSteps(stepsValues);

  return (
    <ContactStepFooter error={error} setError={setError}>
      <StepPreviousButton flex={1} />
      <ContactStepNextButton
        flex={1}
        onNextStep={({ values: { phone } }) =>
          maybeSendCode({
            phone: phone?.value ?? '',
            role,
            setStep: (subStep) => {
              // The user may have typed on while the code was sent: show the number that it was sent to.
              setValue('phone', phone);
              setValue('subStep', subStep);
            },
            setPhoneBelongsTo: (email) => setValue('phoneBelongsTo', email),
            t,
          })
        }
      />
    </ContactStepFooter>
  );
}
