import type { StackNavigation } from '@/app/routes';
import { useTranslation } from '@/i18n/useTranslation';
import MessageIcon from '@assets/icons/conversations.svg';
import { useNavigation } from '@react-navigation/native';
import { Button, type ButtonProps } from '../buttons/Button';
import { useIsTablet } from '../theme/useIsTablet';

export interface GoToConversationOptions {
  rideId: number;
  conversationId: number;
  /** "push" opens another conversation screen even if one is open already. */
  navigationFunction?: 'navigate' | 'push';
  /** Prefills the field for the next message, without sending it. */
  initialMessage?: string;
}

/** Opens a conversation: as a new screen on phones, in the conversations tab on tablets. */
export function useGoToConversation() {
  const navigation = useNavigation<StackNavigation>();
  const isTablet = useIsTablet();

  return ({
    rideId,
    conversationId,
    navigationFunction = 'navigate',
    initialMessage,
  }: GoToConversationOptions) => {
    const params = { rideId, conversationId, ...(initialMessage !== undefined && { initialMessage }) };
    if (isTablet) navigation.navigate('ConnectedBottomTab', { screen: 'CombinedConversations', params });
    else if (navigationFunction === 'push') navigation.push('Conversation', params);
    else navigation.navigate('Conversation', params);
  };
}

export function useGoToConversationHandlers(options: GoToConversationOptions) {
  const goToConversation = useGoToConversation();
  return { onPress: () => goToConversation(options) };
}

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
