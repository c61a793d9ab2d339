import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { Card } from '@/components/cards/Card';
import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import { Text } from '@/components/primitives/Text';
import { ControlledTextField } from '@/forms/fields/ControlledTextField';
import { useSubmitKey } from '@/forms/wizard/StepSubmitContext';
import { useTranslation } from '@/i18n/useTranslation';
import { useFormContext } from 'react-hook-form';
import { RegisterProgressionStepper } from '../../RegisterProgressionStepper';
import type { ContactStepValues } from '../contactStepData';
import { useChangePhone } from '../useChangePhone';
import { VerifyCodeResendLink } from './VerifyCodeResendLink';

interface VerifyCodeSubStepContentProps {
  setError: (error: Error) => void;
}

export function VerifyCodeSubStepContent({ setError }: VerifyCodeSubStepContentProps) {
  const { t } = useTranslation('authentication', { keyPrefix: 'register.steps.contact.substeps.code' });
  const { getValues } = useFormContext<ContactStepValues>();
  const changePhone = useChangePhone();
  const submitKey = useSubmitKey();

  return (
    <>
      <RegisterProgressionStepper />
      <FieldsSectionTitle>{t('title')}</FieldsSectionTitle>
      <Card color="secondary" marginBottom="sToM">
        {t('info', { phoneNumber: getValues('phone')?.value ?? '' })}
      </Card>
      <PressableHighlight role="link" alignSelf="center" hitSlop={12} marginBottom="l" onPress={changePhone}>
        <Text customColor="primary">{t('changeNumberLinkLabel')}</Text>
      </PressableHighlight>
      <ControlledTextField
        controllerName="code"
        label={t('fields.code.label')}
        textFieldProps={{
          textInputProps: {
            placeholder: t('fields.code.placeholder'),
            textContentType: 'oneTimeCode',
            autoComplete: 'sms-otp',
            keyboardType: 'number-pad',
            ...submitKey,
          },
        }}
      />
      <VerifyCodeResendLink setError={setError} />
    </>
  );
}
