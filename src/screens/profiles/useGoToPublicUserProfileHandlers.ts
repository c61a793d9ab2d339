import type { StackNavigation } from '@/app/routes';
import { useNavigation } from '@react-navigation/native';

interface GoToPublicUserProfileOptions {
  userId: number;
  /** Opens another profile screen even if one is open already. */
  push?: boolean;
}

export function useGoToPublicUserProfileHandlers({ userId, push = false }: GoToPublicUserProfileOptions) {
  const navigation = useNavigation<StackNavigation>();
  const onPress = () => {
    if (push) navigation.push('PublicUserProfile', { userId });
    else navigation.navigate('PublicUserProfile', { userId });
  };
  return { onPress };
}
