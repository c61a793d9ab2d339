import { apiClient } from '@/api/apiClient';
import { getErrorFromResponse } from '@/api/getErrorFromResponse';
import { ActionButton } from '@/components/actions/ActionButton';
import { ActionError } from '@/components/actions/ActionError';
import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/cards/Card';
import { ScreenHeader } from '@/components/page/ScreenHeader';
import { ScrollViewWithInputs } from '@/components/page/ScrollViewWithInputs';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { useAnnouncement } from '@/components/useAnnouncement';
import { log } from '@/core/log';
import { ROOT_URL } from '@/core/settings';
import { ControlledEmailField } from '@/forms/fields/ControlledEmailField';
import { emailSchema } from '@/forms/schemas/rules';
import { useFormAction } from '@/forms/useFormAction';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { zodResolver } from '@hookform/resolvers/zod';
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { z } from 'zod';
import type { AuthenticationRoutes } from './authenticationRoutes';

const MAX_WIDTH = 500;

export function ResetPasswordScreen() {
  const { t } = useTranslation('authentication', { keyPrefix: 'forgotPassword' });
  const { navigate } = useNavigation<NavigationProp<AuthenticationRoutes>>();
  const { bottom, left, right } = useSafeAreaInsets();

  return (
    <Box flex={1} backgroundColor="background">
      <ScreenHeader label={t('screenHeaderTitle')} showGoBackTouchable contentWidth={MAX_WIDTH} />
      <ScrollViewWithInputs
        contentContainerStyle={{
          flexGrow: 1,
          paddingBottom: bottom,
          paddingLeft: left,
          paddingRight: right,
        }}
      >
        <Box flexGrow={1} alignSelf="center" width="100%" maxWidth={MAX_WIDTH} padding="m">
          <Box flexGrow={1} marginBottom="l">
            <Text marginBottom="m">{t('hint')}</Text>
            <ResetPasswordForm />
          </Box>
          <Button variant="contained" color="secondary" onPress={() => navigate('RegisterStack')}>
            {t('registerLinkLabel')}
          </Button>
        </Box>
      </ScrollViewWithInputs>
    </Box>
  );
}

function ResetPasswordForm() {
  const { t } = useTranslation('authentication', { keyPrefix: 'forgotPassword.form' });
  const form = useForm({
    defaultValues: { email: '' },
    resolver: zodResolver(resetPasswordFormSchema),
    reValidateMode: 'onSubmit',
  });
  const [answer, setAnswer] = useState<string>();
  useAnnouncement(answer);
  const resetPassword = useFormAction({
    form,
    action: ({ email }) => {
      setAnswer(undefined);
      return resetPasswordMutation({ email, t });
    },
    onDone: ({ result: { message } }) => {
      setAnswer(message);
      form.reset();
    },
  });

  return (
    <FormProvider {...form}>
      <ControlledEmailField<z.input<typeof resetPasswordFormSchema>>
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

const resetPasswordFormSchema = z.object({ email: emailSchema });

/** Web page on which the user chooses a new password. */
const EDIT_PASSWORD_PAGE = `${ROOT_URL}/password/edit`;

interface PasswordReset {
  /** The server's text that tells the user what to do next. */
  message?: string;
}

async function resetPasswordMutation({
  email,
  t,
}: { email: string } & WithTranslation): Promise<PasswordReset> {
  log('resetPasswordMutation', 'Asking for password reset...');
  const response = await apiClient.endpoints.authentication.resetPassword({
    email,
    redirectUrl: EDIT_PASSWORD_PAGE,
  });
  if (response.ok) return response.data as PasswordReset;

  const error = getErrorFromResponse(response, t);
  log('resetPasswordMutation', 'An error occurred.', error);
  throw error;
}
