import { Box, type BoxProps } from '../primitives/Box';
import type { ColorRole } from '../theme/colors';

export const FROM_TO_CIRCLE_DIMENSION = 10;
export const FROM_TO_CIRCLE_BORDER_WIDTH = 2.25;

const LINE_WIDTH = 2;

interface FromToProps extends Omit<BoxProps, 'children'> {
  circleBorderColor?: ColorRole;
  lineBackgroundColor?: ColorRole;
}

/** Two circles joined by a line, beside the places that they stand for. */
export function FromTo({
  circleBorderColor = 'fromToCircleBorder',
  lineBackgroundColor = 'fromToLineBackground',
  ...props
}: FromToProps) {
  const circle = (
    <Box
      width={FROM_TO_CIRCLE_DIMENSION}
      height={FROM_TO_CIRCLE_DIMENSION}
      borderWidth={FROM_TO_CIRCLE_BORDER_WIDTH}
      borderColor={circleBorderColor}
      style={{ borderRadius: FROM_TO_CIRCLE_DIMENSION / 2 }}
    />
  );

  return (
    <Box alignSelf="stretch" {...props}>
      {circle}
      <Box
        flex={1}
        width={LINE_WIDTH}
        backgroundColor={lineBackgroundColor}
        style={{ marginLeft: FROM_TO_CIRCLE_DIMENSION / 2 - FROM_TO_CIRCLE_BORDER_WIDTH / 2 }}
      />
      {circle}
    </Box>
  );
}
