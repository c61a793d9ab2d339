import { FlatList, type FlatListProps } from 'react-native';

/** A list below a text field: its rows can be pressed while the keyboard is open, and dragging it closes the keyboard. */
export function FlatListWithInputs<Item>(props: FlatListProps<Item>) {
  return <FlatList keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag" {...props} />;
}
