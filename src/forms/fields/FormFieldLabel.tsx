import { DISABLED_FIELDS_OPACITY } from '@/components/fields/textFieldConstants';
import { Text, type TextProps } from '@/components/primitives/Text';

export const FORM_FIELD_LABEL_MARGIN_BOTTOM = 'xs';

export function FormFieldLabel({ disabled, ...props }: TextProps) {
  return (
    <Text
      variant="bodySmall"
      color="highlighted"
      opacity={disabled ? DISABLED_FIELDS_OPACITY : undefined}
      {...props}
    />
  );
}
