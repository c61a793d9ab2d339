import type { ComponentType } from 'react';
import type { ColorRole } from '../theme/colors';
import { useTheme } from '../theme/useTheme';
import { Box, type BoxProps } from './Box';

export const DEFAULT_SVG_ICON_SIZE = 14;

/** What importing an SVG file gives. */
export type Drawing = ComponentType<{
  width?: number | `${number}%`;
  height?: number | `${number}%`;
  color?: string;
}>;

export interface SvgIconProps extends Omit<BoxProps, 'children' | 'width' | 'height'> {
  icon: Drawing;
  width?: number;
  height?: number;
  color?: ColorRole;
}

/** Icons are decoration: whoever needs a name gives it to the control or the text around them. */
export function SvgIcon({
  icon: Icon,
  width = DEFAULT_SVG_ICON_SIZE,
  height = DEFAULT_SVG_ICON_SIZE,
  color = 'iconDefault',
  ...boxProps
}: SvgIconProps) {
  const { colors } = useTheme();
  return (
    <Box aria-hidden width={width} height={height} {...boxProps}>
      <Icon width={width} height={height} color={colors[color]} />
    </Box>
  );
}
