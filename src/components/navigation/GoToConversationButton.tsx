import { useTranslation } from '@/i18n/useTranslation';
import MessageIcon from '@assets/icons/conversations.svg';
import { Button, type ButtonProps } from '../buttons/Button';
import { type GoToConversationOptions, useGoToConversationHandlers } from './useGoToConversationHandlers';

interface GoToConversationButtonProps extends Omit<ButtonProps, 'onPress'>, GoToConversationOptions {
  displayIcon?: boolean;
}

export function GoToConversationButton({
  rideId,
  conversationId,
  navigationFunction,
  displayIcon = false,
  children,
  ...props
}: GoToConversationButtonProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'goToConversationButton' });
  const { onPress } = useGoToConversationHandlers({ rideId, conversationId, navigationFunction });

  return (
    <Button
      variant="contained"
      startIcon={displayIcon ? MessageIcon : undefined}
      {...props}
      onPress={onPress}
    >
      {children || t('label')}
    </Button>
  );
}
