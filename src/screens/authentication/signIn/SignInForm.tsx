import { Button } from '@/components/buttons/Button';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { usePressOnce } from '@/components/buttons/usePressOnce';
import { Link } from '@/components/page/Link';
import { ControlledEmailField } from '@/forms/fields/ControlledEmailField';
import { ControlledPasswordField } from '@/forms/fields/ControlledPasswordField';
import { useTranslation } from '@/i18n/useTranslation';
import { setCurrentUserLocally } from '@/session/useCurrentUser';
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useMutation } from '@tanstack/react-query';
import { useRef } from 'react';
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import type { TextInput } from 'react-native';
import type { AuthenticationRoutes } from '../authenticationRoutes';
import { resolveSignInForm } from './resolveSignInForm';
import { SignInError } from './SignInError';
import { signInWithEmailAndPasswordMutation, type Credentials } from './signInWithEmailAndPasswordMutation';

export function SignInForm() {
  const { t } = useTranslation('authentication', { keyPrefix: 'signIn.form' });
  const { t: tCommons } = useTranslation();
  const { navigate } = useNavigation<NavigationProp<AuthenticationRoutes>>();

  const form = useForm<Credentials>({
    defaultValues: { email: '', password: '' },
    resolver: resolveSignInForm,
    reValidateMode: 'onSubmit',
  });
  const [email, password] = useWatch({ control: form.control, name: ['email', 'password'] });

  const { mutateAsync, error } = useMutation({
    mutationFn: (credentials: Credentials) => signInWithEmailAndPasswordMutation(credentials, tCommons),
    onSuccess: setCurrentUserLocally,
  });
  // The card below tells what went wrong.
  const send = form.handleSubmit((credentials) => mutateAsync(credentials).catch(() => undefined));
  // The keyboard and the button both do it.
  const submit = usePressOnce(() => send());
  const passwordInput = useRef<TextInput>(null);

  return (
    <FormProvider {...form}>
      <ControlledEmailField
        controllerName="email"
        testID="email"
        marginBottom="sToM"
        returnKeyType="next"
        onSubmitEditing={() => passwordInput.current?.focus()}
      />
      <ControlledPasswordField
        controllerName="password"
        testID="password"
        marginBottom="m"
        inputRef={passwordInput}
        onSubmitEditing={submit}
      />
      {error && <SignInError error={error} />}
      <PressableHighlight
        role="link"
        alignSelf="flex-start"
        marginBottom="l"
        hitSlop={12}
        onPress={() => navigate('ResetPassword')}
      >
        <Link color="highlighted" displayArrow={false}>
          {t('forgotPasswordLabel')}
        </Link>
      </PressableHighlight>
      <Button
        testID="sign-in-cta-submit"
        variant="contained"
        size="small"
        width="100%"
        disabled={!email || !password}
        loading={form.formState.isSubmitting}
        onPress={submit}
      >
        {t('buttonLabel')}
      </Button>
    </FormProvider>
  );
}
