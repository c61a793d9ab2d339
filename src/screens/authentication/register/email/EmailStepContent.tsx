import type { User } from '@/api/records/user';
import { Logo } from '@/components/buttons/Logo';
import { Text } from '@/components/primitives/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { use } from 'react';
import { OrDivider } from '../../OrDivider';
import { SocialButtons } from '../../social/SocialButtons';
import { RegisterStackContext } from '../RegisterStackContext';
import { EmailStepForm } from './EmailStepForm';

const PROVIDER_LABEL: Record<User['provider'], string> = {
  google_oauth2: 'Google',
  facebook: 'Facebook',
  apple: 'Apple',
  email: 'Email',
};

export function EmailStepContent() {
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
