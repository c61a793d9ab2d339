import { useRoute } from '@react-navigation/native';
import { Text } from '../primitives/Text';
import { SafeAreaView } from '../primitives/SafeAreaView';

/** Stands where a screen is still to come and says which one. */
export function EmptyScreen() {
  const { name, params } = useRoute();

  return (
    <SafeAreaView
      flex={1}
      alignItems="center"
      justifyContent="center"
      padding="l"
      backgroundColor="background"
    >
      <Text variant="heading2" color="highlighted" role="heading">
        {name}
      </Text>
      {params && <Text marginTop="s">{JSON.stringify(params)}</Text>}
    </SafeAreaView>
  );
}
