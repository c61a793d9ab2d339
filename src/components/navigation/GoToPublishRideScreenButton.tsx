import { PublishRideType } from '@/core/store/publishingSlice';
import { useTranslation } from '@/i18n/useTranslation';
import { useRoute } from '@react-navigation/native';
import { Button, type ButtonProps } from '../buttons/Button';
import { type NavigationAction, useGoToTab } from './useGoToTab';

/** Opens the publishing wizard, which continues the draft of this ride type if there is one. */
export function useGoToPublishRideHandlers(
  rideType: `${PublishRideType}` = PublishRideType.Regular,
  navigationAction?: NavigationAction,
) {
  const { name: fromScreen } = useRoute();
  const goToTab = useGoToTab(navigationAction);

  const onPress = () => goToTab({ screen: 'PublishRegularRideStack', params: { rideType, fromScreen } });
  return { onPress };
}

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
