import { ActionButton } from '@/components/actions/ActionButton';
import { ActionError } from '@/components/actions/ActionError';
import { Card } from '@/components/cards/Card';
import { ControlledEmailField } from '@/forms/fields/ControlledEmailField';
import { useFormAction } from '@/forms/useFormAction';
import { useTranslation } from '@/i18n/useTranslation';
import { zodResolver } from '@hookform/resolvers/zod';
import { useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { resetPasswordFormSchema } from './resetPasswordFormSchema';
import { resetPasswordMutation } from './resetPasswordMutation';

export function ResetPasswordForm() {
  const { t } = useTranslation('authentication', { keyPrefix: 'forgotPassword.form' });
  const form = useForm({
    defaultValues: { email: '' },
    resolver: zodResolver(resetPasswordFormSchema),
    reValidateMode: 'onSubmit',
  });
  const [answer, setAnswer] = useState<string>();
  const resetPassword = useFormAction({
    form,
    action: ({ email }) => {
      setAnswer(undefined);
      return resetPasswordMutation({ email, t });
    },
    onDone: ({ message }) => {
      setAnswer(message);
      form.reset();
    },
  });

  return (
    <FormProvider {...form}>
      <ControlledEmailField
        controllerName="email"
        marginBottom="m"
        returnKeyType="send"
        onSubmitEditing={() => resetPassword.run()}
      />
      <ActionError action={resetPassword} marginBottom="m" />
      {answer && (
        <Card color="success" marginBottom="m" role="status">
          {answer}
        </Card>
      )}
      <ActionButton variant="contained" action={resetPassword}>
        {t('submitButtonLabel')}
      </ActionButton>
    </FormProvider>
  );
}
