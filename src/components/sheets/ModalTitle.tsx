import { Text, type TextProps } from '../primitives/Text';

export function ModalTitle(props: TextProps) {
  return (
    <Text
      role="heading"
      variant="heading1"
      color="highlighted"
      textAlign="center"
      marginBottom="s"
      {...props}
    />
  );
}
