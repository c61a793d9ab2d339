import { getErrorMessage } from '@/api/getErrorFromResponse';
import { useTranslation } from '@/i18n/useTranslation';
import type { ReactNode } from 'react';
import { Card, type CardProps, CardText } from '../cards/Card';
import { useAnnouncement } from '../useAnnouncement';
import { type ServerAction, useActionError } from './useServerAction';

interface ActionErrorProps extends Omit<CardProps, 'children' | 'color'> {
  action: Pick<ServerAction, 'source'>;
  /** May say more than the error's own text. What it gives as an element calls `useAnnouncement` by itself. */
  children?: (error: Error) => ReactNode;
}

/** Why the server has not done it; stands near the button. */
export function ActionError({ action, children, ...props }: ActionErrorProps) {
  const { t } = useTranslation();
  const error = useActionError(action);
  const message = error ? getErrorMessage(error, t) : undefined;
  const content = (error && children?.(error)) || message;
  useAnnouncement(typeof content === 'string' ? content : undefined);
  if (!error) return null;

  return (
    <Card color="error" role="alert" {...props}>
      <CardText variant="bodySmall">{content}</CardText>
    </Card>
  );
}
