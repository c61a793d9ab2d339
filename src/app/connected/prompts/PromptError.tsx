import { getErrorMessage } from '@/api/getErrorMessage';
import { Card } from '@/components/cards/Card';
import { CardText } from '@/components/cards/CardText';
import { useTranslation } from '@/i18n/useTranslation';

/** Why the server has not taken the answer. */
export function PromptError({ error }: { error: Error | null }) {
  const { t } = useTranslation();
  if (!error) return null;

  return (
    <Card color="error" marginTop="m" role="alert">
      <CardText variant="bodySmall">{getErrorMessage(error, t)}</CardText>
    </Card>
  );
}
