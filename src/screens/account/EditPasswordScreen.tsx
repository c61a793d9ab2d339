import type { CurrentUserProfileRoutes, NavigationWithin } from '@/app/routes';
import { apiClient } from '@/api/apiClient';
import { unwrap } from '@/api/unwrap';
import { ActionButton } from '@/components/actions/ActionButton';
import { ActionError } from '@/components/actions/ActionError';
import { sendOnce } from '@/api/sendOnce';
import { Card } from '@/components/cards/Card';
import { CONTENT_WIDTH } from '@/components/page/contentWidth';
import { ScreenHeader } from '@/components/page/ScreenHeader';
import { ScrollViewWithInputs } from '@/components/page/ScrollViewWithInputs';
import { Box } from '@/components/primitives/Box';
import { useTheme } from '@/components/theme/useTheme';
import { useToast } from '@/components/toast/useToast';
import { applicationStore } from '@/core/applicationStore';
import { ErrorMonitoring } from '@/core/errorMonitoring';
import { log } from '@/core/log';
import { ControlledPasswordField } from '@/forms/fields/ControlledPasswordField';
import { getPasswordValidationSchema } from '@/forms/schemas/rules';
import { getApiErrorsKeysToStepKeysTransformer } from '@/forms/serverErrors/getApiErrorsKeysToStepKeysTransformer';
import { useFormAction } from '@/forms/useFormAction';
import type { Translate, WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { zodResolver } from '@hookform/resolvers/zod';
import { useNavigation } from '@react-navigation/native';
import { FormProvider, useForm } from 'react-hook-form';
import { z } from 'zod';

export function EditPasswordScreen() {
  const { t } = useTranslation('profile', { keyPrefix: 'editPassword' });
  const { t: tForm } = useTranslation('form');
  const { spacing } = useTheme();
  return (
    <Box flex={1} backgroundColor="background">
      <ScreenHeader showGoBackTouchable label={t('screenHeaderTitle')} />
      <ScrollViewWithInputs
        contentContainerStyle={[CONTENT_WIDTH, { flexGrow: 1, padding: spacing.m, gap: spacing.m }]}
      >
        <Card color="secondary">{tForm('passwordInstruction')}</Card>
        <EditPasswordForm />
      </ScrollViewWithInputs>
    </Box>
  );
}

const EMPTY_FORM = { currentPassword: '', password: '', passwordConfirmation: '' };
type Passwords = typeof EMPTY_FORM;

/** The server checks that both new passwords are the same. */
function getEditPasswordValidationSchema(t: Translate) {
  const newPassword = getPasswordValidationSchema(t);
  return z.object({
    currentPassword: z.string().min(1),
    password: newPassword,
    passwordConfirmation: newPassword,
  });
}

function EditPasswordForm() {
  const { t } = useTranslation('profile', { keyPrefix: 'editPassword' });
  const { t: tCommons } = useTranslation();
  const navigation = useNavigation<NavigationWithin<CurrentUserProfileRoutes>>();
  const { showToast } = useToast();
  const form = useForm({
    defaultValues: EMPTY_FORM,
    resolver: zodResolver(getEditPasswordValidationSchema(tCommons)),
    reValidateMode: 'onSubmit',
  });
  const editPassword = useFormAction({
    form,
    action: (passwords) => editPasswordMutation({ ...passwords, t: tCommons }),
    onDone: () => {
      showToast({ type: 'success', title: t('successfullyEditedPasswordAlert') });
      // Do not navigate if the user has opened another screen in the meantime.
      if (navigation.isFocused()) navigation.navigate('CurrentUserProfile');
    },
    onFailed: ({ error }) => {
      ErrorMonitoring.exception(error);
      showToast({ type: 'error', title: tCommons('anErrorOccurred') });
    },
  });

  return (
    <FormProvider {...form}>
      <Box flexGrow={1} gap="s">
        <ControlledPasswordField<Passwords>
          controllerName="currentPassword"
          label={t('form.fields.currentPassword.label')}
        />
        <ControlledPasswordField<Passwords>
          controllerName="password"
          label={t('form.fields.password.label')}
          isNewPassword
        />
        <ControlledPasswordField<Passwords>
          controllerName="passwordConfirmation"
          label={t('form.fields.passwordConfirmation.label')}
          isNewPassword
          onSubmitEditing={() => editPassword.run()}
        />
        <ActionError action={editPassword} marginTop="s" />
      </Box>
      <ActionButton variant="contained" action={editPassword}>
        {t('form.buttonLabel')}
      </ActionButton>
    </FormProvider>
  );
}

const toFormKeys = getApiErrorsKeysToStepKeysTransformer({
  current_password: 'currentPassword',
  password_confirmation: 'passwordConfirmation',
});

async function editPasswordMutation({ t, ...passwords }: Passwords & WithTranslation): Promise<void> {
  log('editPassword', 'Requesting password edition...');
  const { editPassword } = apiClient.endpoints.profile;
  await sendOnce({
    name: `password of ${applicationStore.getState().profile?.id}`,
    send: async () => unwrap(await editPassword(passwords), t, toFormKeys),
    // Try the new password as the current one: the server accepts it only if the first request has changed the
    // password.
    findResult: async () => {
      const response = await editPassword({ ...passwords, currentPassword: passwords.password });
      return response.ok ? response.data : undefined;
    },
  });
}
