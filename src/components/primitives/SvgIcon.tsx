import type { ComponentType } from 'react';
import type { ColorRole } from '../theme/colors';
import { useTheme } from '../theme/useTheme';
import { Box, type BoxProps } from './Box';

export const DEFAULT_SVG_ICON_SIZE = 14;

/** The component that an import of an SVG file returns. */
export type SvgComponent = ComponentType<{
  width?: number | `${number}%`;
  height?: number | `${number}%`;
  color?: string;
}>;

export interface SvgIconProps extends Omit<BoxProps, 'children' | 'width' | 'height'> {
  icon: SvgComponent;
  width?: number;
  height?: number;
  color?: ColorRole;
}

/** Icons are hidden from screen readers: give the name to the surrounding control or text. */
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
