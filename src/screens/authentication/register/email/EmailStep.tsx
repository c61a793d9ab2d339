import type { User } from '@/api/records/user';
import { Button } from '@/components/buttons/Button';
import { Logo } from '@/components/buttons/Logo';
import { Anchor } from '@/components/page/Anchor';
import { ShortDivider } from '@/components/page/Divider';
import { openUrl } from '@/components/page/openUrl';
import { Text } from '@/components/primitives/Text';
import { useTheme } from '@/components/theme/useTheme';
import { ROOT_URL } from '@/core/settings';
import { ControlledCheckboxAndContent } from '@/forms/fields/ControlledCheckboxAndContent';
import { ControlledEmailField } from '@/forms/fields/ControlledEmailField';
import { StepFooter } from '@/forms/wizard/StepFooter';
import { RichText, withoutTags } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { signOut } from '@/session/signOut';
import { StackActions, useNavigation } from '@react-navigation/native';
import { type ReactNode, use } from 'react';
import { useWatch } from 'react-hook-form';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnchorToTOS } from '../../AnchorToTOS';
import { OrDivider } from '../../OrDivider';
import { SocialButtons } from '../../social/SocialButtons';
import { RegisterStackContext } from '../RegisterStackContext';
import { RegisterStepLayout } from '../RegisterStepLayout';
import type { EmailStepValues } from './emailStepData';

export function EmailStep() {
  const { top } = useSafeAreaInsets();
  const { spacing } = useTheme();

  return (
    <RegisterStepLayout
      footer={<EmailStepFooter />}
      wizardScrollViewProps={{ contentContainerStyle: { paddingTop: top + spacing.lToXl } }}
    >
      <EmailStepContent />
    </RegisterStepLayout>
  );
}

const PROVIDER_LABEL: Record<User['provider'], string> = {
  google_oauth2: 'Google',
  facebook: 'Facebook',
  apple: 'Apple',
  email: 'Email',
};

function EmailStepContent() {
  const { t } = useTranslation('authentication', { keyPrefix: 'register.steps.email' });
  const { fromOAuth, isLoggedIn, oAuthProvider } = use(RegisterStackContext);

  return (
    <>
      <Logo alignSelf="center" marginBottom="lToXl" />
      <Text color="highlighted" textAlign="center" marginBottom="l">
        {fromOAuth && oAuthProvider
          ? t('oAuthTitle', { provider: PROVIDER_LABEL[oAuthProvider] ?? '' })
          : t('createWithPlatform')}
      </Text>
      {!isLoggedIn && (
        <>
          <SocialButtons />
          <OrDivider marginVertical="lToXl" />
        </>
      )}
      <EmailStepForm />
    </>
  );
}

function EmailStepForm() {
  const { t } = useTranslation('authentication', { keyPrefix: 'register.steps.email.fields' });
  const { isLoggedIn } = use(RegisterStackContext);

  return (
    <>
      <ControlledEmailField<EmailStepValues>
        controllerName="email"
        isUsername
        disabled={isLoggedIn}
        marginBottom="m"
      />
      <ControlledCheckboxAndContent<EmailStepValues>
        controllerName="acceptCgu"
        aria-label={withoutTags(t('acceptTOS.text'))}
        marginBottom="m"
      >
        <Text color="highlighted">
          <RichText t={t} i18nKey="acceptTOS.text" components={[<AnchorToTOS key="terms" />]} />
        </Text>
      </ControlledCheckboxAndContent>
      <ControlledCheckboxAndContent<EmailStepValues> controllerName="notificationNewsletter">
        {t('signupNewsletter.text')}
      </ControlledCheckboxAndContent>
    </>
  );
}

function EmailStepFooter() {
  const { t } = useTranslation('authentication', { keyPrefix: 'register.steps.email' });
  const { dispatch } = useNavigation();
  const { isLoggedIn } = use(RegisterStackContext);
  const email = useWatch<EmailStepValues, 'email'>({ name: 'email' });

  return (
    <>
      <StepFooter
        flexGrow={0}
        marginTop="lToXl"
        cancelButtonProps={{ visible: false }}
        nextButtonProps={{ children: t('nextButtonLabel'), disabled: !email }}
      />
      <ShortDivider marginVertical="l" />
      <Button
        variant="contained"
        color="secondary"
        // Sign out of an unfinished account, which opens the sign-in screen.
        onPress={isLoggedIn ? signOut : () => dispatch(StackActions.popTo('SignIn'))}
      >
        {t('signInLinkLabel')}
      </Button>
      <ShortDivider marginVertical="l" />
      <Text variant="bodySmall" marginTop="m">
        <RichText
          t={t}
          i18nKey="legalText"
          components={[<AnchorToConfidentialityChart key="confidentiality" />]}
        />
      </Text>
    </>
  );
}

/** A link to the privacy policy within a text. */
function AnchorToConfidentialityChart({ children }: { children?: ReactNode }) {
  return (
    <Anchor
      variant="bodySmall"
      color="highlighted"
      onPress={() => openUrl(`${ROOT_URL}/charte-de-confidentialite`)}
    >
      {children}
    </Anchor>
  );
}
