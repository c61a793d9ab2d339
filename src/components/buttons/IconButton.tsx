import { memo } from 'react';
import { type SvgComponent, SvgIcon } from '../primitives/SvgIcon';
import type { ColorRole } from '../theme/colors';
import { PressableHighlight, type PressableHighlightProps } from './PressableHighlight';

interface IconButtonProps extends Omit<PressableHighlightProps, 'children'> {
  icon: SvgComponent;
  /** What the button does, for screen readers: the icon has no text. */
  'aria-label': string;
  color?: IconButtonColor;
  iconSize?: IconButtonIconSize;
}

function ThemedIconButton({ icon, color = 'primary', iconSize = 'default', ...props }: IconButtonProps) {
  const colors = ICON_BUTTON_COLORS[color];
  return (
    <PressableHighlight
      width={ICON_BUTTON_SIZE}
      height={ICON_BUTTON_SIZE}
      borderRadius="l"
      backgroundColor={colors.background}
      alignItems="center"
      justifyContent="center"
      hitSlop={2}
      {...props}
    >
      <SvgIcon icon={icon} color={colors.icon} {...getIconSizeProps(iconSize)} />
    </PressableHighlight>
  );
}

/** Memoised: these buttons are on top of maps and lists, which render often. */
export const IconButton = memo(ThemedIconButton);

const ICON_BUTTON_COLORS = {
  primary: { background: 'primary', icon: 'primaryContrast' },
  secondary: { background: 'secondary', icon: 'secondaryContrast' },
  map: { background: 'white', icon: 'secondaryContrast' },
} as const satisfies Record<string, { background: ColorRole; icon: ColorRole }>;

type IconButtonColor = keyof typeof ICON_BUTTON_COLORS;

export const ICON_BUTTON_SIZE = 40;
const ICON_SIZE_DEFAULT = 16;
const ICON_SIZE_LARGE = 24;

export const ICON_SIZES = ['default', 'large'] as const;

type IconButtonIconSize = (typeof ICON_SIZES)[number];

function getIconSizeProps(size: IconButtonIconSize): { width: number; height: number } {
  const side = size === 'large' ? ICON_SIZE_LARGE : ICON_SIZE_DEFAULT;
  return { width: side, height: side };
}
