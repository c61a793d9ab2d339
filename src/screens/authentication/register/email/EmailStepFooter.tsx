import { Button } from '@/components/buttons/Button';
import { Divider } from '@/components/page/Divider';
import { Text } from '@/components/primitives/Text';
import { StepFooter } from '@/forms/wizard/StepFooter';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { signOut } from '@/session/signOut';
import { StackActions, useNavigation } from '@react-navigation/native';
import { use } from 'react';
import { useWatch } from 'react-hook-form';
import { RegisterStackContext } from '../RegisterStackContext';
import { AnchorToConfidentialityChart } from './AnchorToConfidentialityChart';
import type { EmailStepValues } from './emailStepData';

export function EmailStepFooter() {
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
      <ShortDivider />
      <Button
        variant="contained"
        color="secondary"
        // The registration gives way to the sign-in screen as soon as nobody is signed in.
        onPress={isLoggedIn ? signOut : () => dispatch(StackActions.popTo('SignIn'))}
      >
        {t('signInLinkLabel')}
      </Button>
      <ShortDivider />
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

function ShortDivider() {
  return <Divider width={64} alignSelf="center" marginVertical="l" />;
}
