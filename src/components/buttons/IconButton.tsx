import { memo } from 'react';
import { type Drawing, SvgIcon } from '../primitives/SvgIcon';
import { ICON_BUTTON_COLORS, type IconButtonColor } from './iconButtonColors';
import { getIconSizeProps, ICON_BUTTON_SIZE, type IconButtonIconSize } from './iconButtonSizes';
import { PressableHighlight, type PressableHighlightProps } from './PressableHighlight';

export interface IconButtonProps extends Omit<PressableHighlightProps, 'children'> {
  icon: Drawing;
  /** What the button does: its icon says nothing to those who cannot see it. */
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

/** They stand over maps and lists that redraw all the time. */
export const IconButton = memo(ThemedIconButton);
