import { Button } from '@/components/buttons/Button';
import { SafeAreaView } from '@/components/primitives/SafeAreaView';
import { ENVIRONMENT_VARIABLES } from '@/core/settings';
import { type NavigationProp, useNavigation } from '@react-navigation/native';

export function CurrentUserProfileScreen() {
  const navigation = useNavigation<NavigationProp<{ DeveloperStack: undefined }>>();
  return (
    <SafeAreaView flex={1} padding="m" backgroundColor="background">
      {ENVIRONMENT_VARIABLES.env !== 'production' && (
        <Button variant="contained" color="secondary" onPress={() => navigation.navigate('DeveloperStack')}>
          Dev screen
        </Button>
      )}
    </SafeAreaView>
  );
}
