import { View } from 'react-native';
import { Box, type BoxProps } from '../primitives/Box';
import type { ColorRole } from '../theme/colors';
import { createThemedStyles } from '../theme/createThemedStyles';
import { useTheme } from '../theme/useTheme';

export const FROM_TO_CIRCLE_DIMENSION = 10;
const FROM_TO_CIRCLE_BORDER_WIDTH = 2.25;

const LINE_WIDTH = 2;

interface FromToProps extends Omit<BoxProps, 'children'> {
  circleBorderColor?: ColorRole;
  lineBackgroundColor?: ColorRole;
}

/** Two circles joined by a line, beside the places of pick-up and delivery. */
export function FromTo({ circleBorderColor, lineBackgroundColor, ...props }: FromToProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  const circle = (
    <View style={[styles.circle, circleBorderColor && { borderColor: colors[circleBorderColor] }]} />
  );

  return (
    <Box alignSelf="stretch" {...props}>
      {circle}
      <View style={[styles.line, lineBackgroundColor && { backgroundColor: colors[lineBackgroundColor] }]} />
      {circle}
    </Box>
  );
}

const useStyles = createThemedStyles(({ colors }) => ({
  circle: {
    width: FROM_TO_CIRCLE_DIMENSION,
    height: FROM_TO_CIRCLE_DIMENSION,
    borderWidth: FROM_TO_CIRCLE_BORDER_WIDTH,
    borderRadius: FROM_TO_CIRCLE_DIMENSION / 2,
    borderColor: colors.fromToCircleBorder,
  },
  line: {
    flex: 1,
    width: LINE_WIDTH,
    marginLeft: FROM_TO_CIRCLE_DIMENSION / 2 - FROM_TO_CIRCLE_BORDER_WIDTH / 2,
    backgroundColor: colors.fromToLineBackground,
  },
}));
