import { ActionButton } from '@/components/actions/ActionButton';
import { ActionError } from '@/components/actions/ActionError';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { Anchor } from '@/components/page/Anchor';
import { Link } from '@/components/page/Link';
import { useAnnouncement } from '@/components/useAnnouncement';
import { loadLaterParts } from '@/core/loadLaterParts';
import { ControlledEmailField } from '@/forms/fields/ControlledEmailField';
import { ControlledPasswordField } from '@/forms/fields/ControlledPasswordField';
import { useFormAction } from '@/forms/useFormAction';
import { RichText, withoutTags } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { setCurrentUserLocally } from '@/session/useCurrentUser';
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { type ReactNode, useRef } from 'react';
import { FormProvider, type Resolver, useForm, useWatch } from 'react-hook-form';
import type { TextInput } from 'react-native';
import type { AuthenticationRoutes } from '../authenticationRoutes';
import {
  type Credentials,
  InvalidCredentialsError,
  signInWithEmailAndPasswordMutation,
} from './signInWithEmailAndPasswordMutation';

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

  const signIn = useFormAction({
    form,
    action: (credentials) => signInWithEmailAndPasswordMutation(credentials, tCommons),
    onDone: ({ result: user }) => setCurrentUserLocally(user),
  });
  const passwordInput = useRef<TextInput>(null);

  return (
    <FormProvider {...form}>
      <ControlledEmailField<Credentials>
        controllerName="email"
        isUsername
        testID="email"
        marginBottom="sToM"
        returnKeyType="next"
        onSubmitEditing={() => passwordInput.current?.focus()}
      />
      <ControlledPasswordField<Credentials>
        controllerName="password"
        testID="password"
        marginBottom="m"
        inputRef={passwordInput}
        onSubmitEditing={() => signIn.run()}
      />
      <ActionError action={signIn} marginBottom="m">
        {(error) => error instanceof InvalidCredentialsError && <InvalidCredentials />}
      </ActionError>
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
      <ActionButton
        action={signIn}
        testID="sign-in-cta-submit"
        variant="contained"
        size="small"
        width="100%"
        disabled={!email || !password}
      >
        {t('buttonLabel')}
      </ActionButton>
    </FormProvider>
  );
}

/** Load the schema library only when the form is submitted: it is large, and the app starts sooner without it. */
const resolveSignInForm: Resolver<Credentials> = async (values, ...form) => {
  const parts = await loadLaterParts().catch(() => null);
  // If the library fails to load, send the form without validation: the server validates it too.
  if (!parts) return { values, errors: {} };
  return parts.zodResolver(parts.signInFormSchema)(values, ...form);
};

function InvalidCredentials() {
  const { t } = useTranslation('authentication', { keyPrefix: 'signIn.form' });
  useAnnouncement(withoutTags(t('error')));
  return <RichText t={t} i18nKey="error" components={[<ErrorRegisterLink key="register" />]} />;
}

/** The part of an error text that opens the registration. */
function ErrorRegisterLink({ children }: { children?: ReactNode }) {
  const { navigate } = useNavigation<NavigationProp<AuthenticationRoutes>>();

  return (
    <Anchor variant="bodySmall" color="error" onPress={() => navigate('RegisterStack')}>
      {children}
    </Anchor>
  );
}
