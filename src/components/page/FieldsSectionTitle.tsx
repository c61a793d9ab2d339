import { Text, type TextProps } from '../primitives/Text';

export function FieldsSectionTitle(props: TextProps) {
  return (
    <Text
      role="heading"
      variant="heading3"
      fontFamily="bold"
      color="highlighted"
      marginBottom="m"
      {...props}
    />
  );
}
