import { Box, type BoxProps } from '../primitives/Box';
import type { ColorRole } from '../theme/colors';
import { DISABLED_FIELDS_OPACITY, TEXT_FIELD_MIN_HEIGHT } from './textFieldConstants';

interface FieldFrameProps extends BoxProps {
  color?: TextFieldColor;
  disabled?: boolean;
}

/** The border around everything that looks like a text field. */
export function FieldFrame({ color = 'default', disabled = false, ...props }: FieldFrameProps) {
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      minHeight={TEXT_FIELD_MIN_HEIGHT}
      borderRadius="s"
      borderWidth={1}
      borderColor={TEXT_FIELD_COLORS[color]}
      opacity={disabled ? DISABLED_FIELDS_OPACITY : undefined}
      {...props}
    />
  );
}

/** Border colour of a text field for each value of its `color`. */
export const TEXT_FIELD_COLORS = {
  default: 'textFieldDefaultBorderColor',
  primary: 'primary',
  warning: 'warning',
  success: 'success',
  error: 'error',
} as const satisfies Record<string, ColorRole>;

export type TextFieldColor = keyof typeof TEXT_FIELD_COLORS;
