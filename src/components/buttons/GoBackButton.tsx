import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentUser } from '@/session/useCurrentUser';
import { getInitialConnectedBottomTabRouteName } from '@/session/userRelation';
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { Button, type ButtonProps } from './Button';

interface GoBackButtonProps extends ButtonProps {
  /** Goes to the user's first tab when there is no screen to go back to. */
  allowDefaultingToInitialScreen?: boolean;
}

export function GoBackButton({
  allowDefaultingToInitialScreen = false,
  children,
  ...props
}: GoBackButtonProps) {
  const { t } = useTranslation();
  const { currentUser } = useCurrentUser();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();

  const goBack = () => {
    if (navigation.canGoBack()) {
      navigation.goBack();
    } else if (allowDefaultingToInitialScreen && currentUser) {
      const { role, customer_role: customerRole } = currentUser;
      const screen = getInitialConnectedBottomTabRouteName({ role, customerRole });
      navigation.navigate('ConnectedBottomTab', { screen });
    }
  };

  return (
    <Button onPress={goBack} {...props}>
      {children || t('goBack')}
    </Button>
  );
}
