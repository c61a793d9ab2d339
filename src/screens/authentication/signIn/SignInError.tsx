import { getErrorMessage } from '@/api/getErrorMessage';
import { Card } from '@/components/cards/Card';
import { CardText } from '@/components/cards/CardText';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { ErrorRegisterLink } from '../ErrorRegisterLink';
import { INVALID_CREDENTIALS } from './signInWithEmailAndPasswordMutation';

export function SignInError({ error }: { error: Error }) {
  const { t } = useTranslation('authentication', { keyPrefix: 'signIn.form' });

  return (
    <Card color="error" marginBottom="m" role="alert">
      <CardText variant="bodySmall">
        {error.message === INVALID_CREDENTIALS ? (
          <RichText t={t} i18nKey="error" components={[<ErrorRegisterLink key="register" />]} />
        ) : (
          getErrorMessage(error, t)
        )}
      </CardText>
    </Card>
  );
}
