import { useServerAction } from '@/components/actions/useServerAction';
import { Button } from '@/components/buttons/Button';
import { Loading } from '@/components/buttons/Loading';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { Card } from '@/components/cards/Card';
import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { ControlledTextField } from '@/forms/fields/ControlledTextField';
import { StepFinishButton } from '@/forms/wizard/StepButtons';
import { useSubmitKey } from '@/forms/wizard/StepSubmitContext';
import { useTranslation } from '@/i18n/useTranslation';
import { useState } from 'react';
import { useFormContext } from 'react-hook-form';
import { RegisterProgressionStepper, RegisterStepLayout } from '../RegisterStepLayout';
import type { ContactStepValues } from './contactStepData';
import { ContactStepFooter, useChangePhone } from './ContactStepFooter';
import { sendCode } from './phoneVerification';

export function VerifyCodeSubStep() {
  const [error, setError] = useState<Error>();
  return (
    <RegisterStepLayout footer={<VerifyCodeSubStepFooter error={error} setError={setError} />}>
      <VerifyCodeSubStepContent setError={setError} />
    </RegisterStepLayout>
  );
}

interface VerifyCodeSubStepContentProps {
  setError: (error: Error) => void;
}

function VerifyCodeSubStepContent({ setError }: VerifyCodeSubStepContentProps) {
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
      <ControlledTextField<ContactStepValues>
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

function VerifyCodeResendLink({ setError }: { setError: (error: Error) => void }) {
  const { t } = useTranslation('authentication', { keyPrefix: 'register.steps.contact.substeps.code' });
  const { clearErrors } = useFormContext<ContactStepValues>();
  const resendCode = useServerAction({
    action: () => {
      // Clear the error of the previous code, which would hide a new one.
      clearErrors('code');
      // Do not change the sub-step: the user may have returned to the phone number in the meantime.
      return sendCode({ setStep: () => undefined, t });
    },
    onFailed: ({ error }) => setError(error),
  });

  return (
    <Box alignItems="center" marginTop="m">
      {resendCode.isRunning ? (
        <Loading />
      ) : (
        <PressableHighlight role="link" hitSlop={12} onPress={() => resendCode.run()}>
          <Text customColor="primary">{t('resendCodeLinkLabel')}</Text>
        </PressableHighlight>
      )}
    </Box>
  );
}

interface VerifyCodeSubStepFooterProps {
  error: Error | undefined;
  setError: (error: Error | undefined) => void;
}

function VerifyCodeSubStepFooter({ error, setError }: VerifyCodeSubStepFooterProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'wizardScreen.footer.actions' });
  const changePhone = useChangePhone();

  return (
    <ContactStepFooter error={error} setError={setError}>
      <Button size="small" flex={1} onPress={changePhone}>
        {t('previous')}
      </Button>
      <StepFinishButton flex={1} />
    </ContactStepFooter>
  );
}
