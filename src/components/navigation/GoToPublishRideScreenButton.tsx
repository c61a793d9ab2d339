import type { PublishRideType } from '@/core/store/publishingSlice';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, type ButtonProps } from '../buttons/Button';
import { useGoToPublishRideHandlers } from './useGoToPublishRideHandlers';
import type { NavigationAction } from './useGoToTab';

interface GoToPublishRideScreenButtonProps extends ButtonProps {
  type?: `${PublishRideType}`;
  navigationAction?: NavigationAction;
}

export function GoToPublishRideScreenButton({
  type = 'regular',
  navigationAction,
  children,
  ...props
}: GoToPublishRideScreenButtonProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'goToPublishRideScreenButton' });
  const { onPress } = useGoToPublishRideHandlers(type, navigationAction);

  return (
    <Button onPress={onPress} {...props}>
      {children || t(type)}
    </Button>
  );
}
