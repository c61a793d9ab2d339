import { Box, type BoxProps } from '../primitives/Box';
import { TEXT_FIELD_COLORS, type TextFieldColor } from './textFieldColors';
import { DISABLED_FIELDS_OPACITY } from './textFieldConstants';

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
      borderRadius="s"
      borderWidth={1}
      borderColor={TEXT_FIELD_COLORS[color]}
      opacity={disabled ? DISABLED_FIELDS_OPACITY : undefined}
      {...props}
    />
  );
}
