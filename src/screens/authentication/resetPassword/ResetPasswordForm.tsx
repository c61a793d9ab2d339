import { getErrorMessage } from '@/api/getErrorMessage';
import { Button } from '@/components/buttons/Button';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { Card } from '@/components/cards/Card';
import { ControlledEmailField } from '@/forms/fields/ControlledEmailField';
import { useTranslation } from '@/i18n/useTranslation';
import { zodResolver } from '@hookform/resolvers/zod';
import { useMutation } from '@tanstack/react-query';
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
  const { mutateAsync, isPending, data, error } = useMutation({
    mutationFn: resetPasswordMutation,
    onSuccess: () => form.reset(),
  });
  // The card below tells what went wrong.
  const send = form.handleSubmit(({ email }) => mutateAsync({ email, t }).catch(() => undefined));
  // The keyboard and the button both do it.
  const submit = usePressOnce(() => send());

  return (
    <FormProvider {...form}>
      <ControlledEmailField
        controllerName="email"
        marginBottom="m"
        returnKeyType="send"
        onSubmitEditing={submit}
      />
      {error && (
        <Card color="error" marginBottom="m" role="alert">
          {getErrorMessage(error, t)}
        </Card>
      )}
      {data?.message && (
        <Card color="success" marginBottom="m" role="status">
          {data.message}
        </Card>
      )}
      <Button variant="contained" loading={isPending} onPress={submit}>
        {t('submitButtonLabel')}
      </Button>
    </FormProvider>
  );
}
