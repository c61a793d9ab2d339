import { Text, type TextProps } from '../primitives/Text';

export function ListItemTitle(props: TextProps) {
  return <Text color="highlighted" fontFamily="regular" {...props} />;
}
