import type { ComponentProps } from 'react';
import { Switch as PlatformSwitch } from 'react-native';
import { resolveTokens, SPACING, type TokenProps } from '../primitives/tokens';
import type { ColorRole } from '../theme/colors';
import { useTheme } from '../theme/useTheme';

export const SWITCH_COLORS = {
  primary: { false: 'switchDefaultFalse', true: 'switchDefaultTrue' },
} as const satisfies Record<string, { false: ColorRole; true: ColorRole }>;

interface SwitchProps extends ComponentProps<typeof PlatformSwitch>, TokenProps<typeof SPACING> {
  color?: keyof typeof SWITCH_COLORS;
}

export function Switch({ color = 'primary', style, ...props }: SwitchProps) {
  const theme = useTheme();
  const { tokenStyle, otherProps } = resolveTokens(props, SPACING, theme);
  const off = theme.colors[SWITCH_COLORS[color].false];
  const on = theme.colors[SWITCH_COLORS[color].true];
  // In browsers, a switch that is on takes `activeThumbColor` in place of `thumbColor`.
  const thumbColors = { thumbColor: theme.colors.white, activeThumbColor: theme.colors.white };

  return (
    <PlatformSwitch
      trackColor={{ false: off, true: on }}
      ios_backgroundColor={off}
      {...thumbColors}
      {...otherProps}
      style={[tokenStyle, style]}
    />
  );
}
