import { SafeAreaView } from '@/components/primitives/SafeAreaView';
import { Text } from '@/components/primitives/Text';
import { useRoute } from '@react-navigation/native';

/** A screen for tests of the navigation, which shows its own name and parameters. */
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
