import { isValidElement, type ReactNode } from 'react';
import { Box, type BoxProps } from '../primitives/Box';
import { isPlainText } from '../primitives/isPlainText';
import { type SvgComponent, SvgIcon } from '../primitives/SvgIcon';
import { Text } from '../primitives/Text';
import { getLineHeight } from '../theme/fonts';

export const ICON_ROW_ICON_DIMENSIONS = 14;

export interface IconRowProps extends Omit<BoxProps, 'children'> {
  icon: SvgComponent;
  children?: ReactNode;
}

/** An icon beside the first line of a text. */
export function IconRow({ icon, children, ...props }: IconRowProps) {
  return (
    <Box flexDirection="row" {...props}>
      <Box height={getLineHeight(ICON_ROW_ICON_DIMENSIONS)} justifyContent="center">
        <SvgIcon
          icon={icon}
          width={ICON_ROW_ICON_DIMENSIONS}
          height={ICON_ROW_ICON_DIMENSIONS}
          marginRight="s"
        />
      </Box>
      {isPlainText(children) && (
        <Text flex={1} color="highlighted">
          {children}
        </Text>
      )}
      {isValidElement(children) && <Box flex={1}>{children}</Box>}
    </Box>
  );
}
