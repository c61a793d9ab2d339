import { getErrorMessage } from '@/api/getErrorFromResponse';
import { useTranslation } from '@/i18n/useTranslation';
import type { ReactNode } from 'react';
import { Card, type CardProps, CardText } from '../cards/Card';
import { useAnnouncement } from '../useAnnouncement';
import { type ServerAction, useActionError } from './useServerAction';

interface ActionErrorProps extends Omit<CardProps, 'children' | 'color'> {
  action: Pick<ServerAction, 'source'>;
  /** Replaces the message of the error. An element must call `useAnnouncement` itself, a text need not. */
  children?: (error: Error) => ReactNode;
}

/** Shows the error of a server action. Place it near the button. */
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
