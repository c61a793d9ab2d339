import { BELOW_FIELD } from '@/platform/keyboard';
import { FlatList, type FlatListProps } from 'react-native';

/** A list below a text field. */
export function FlatListWithInputs<Item>(props: FlatListProps<Item>) {
  return <FlatList {...BELOW_FIELD} {...props} />;
}
