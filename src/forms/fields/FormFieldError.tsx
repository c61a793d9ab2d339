import { Text, type TextProps } from '@/components/primitives/Text';

export function FormFieldError(props: TextProps) {
  return <Text aria-live="polite" variant="bodySmall" color="error" {...props} />;
}
