import { withTouchArea } from '@/platform/touch-area';
import type { ComponentProps } from 'react';
import { Pressable as PlatformPressable, type StyleProp, type ViewStyle } from 'react-native';
import { useTheme } from '../theme/useTheme';
import {
  BACKGROUND_COLOR,
  BORDER,
  LAYOUT,
  OPACITY,
  POSITION,
  resolveTokens,
  SHADOW,
  SPACING,
  type TokenProps,
} from './tokens';

const PRESSABLE = {
  ...SPACING,
  ...LAYOUT,
  ...BORDER,
  ...POSITION,
  ...BACKGROUND_COLOR,
  ...OPACITY,
  ...SHADOW,
} as const;

export type PressableProps = Omit<ComponentProps<typeof PlatformPressable>, 'style'> &
  TokenProps<typeof PRESSABLE> & { style?: StyleProp<ViewStyle> };

/**
 * For browsers, which would put a caret into the pressed text. Once its screen is hidden, they look for a visible place
 * for the caret in each frame, which makes scrolling jerk. React Native's types lack this member for views.
 */
const WITHOUT_CARET = { userSelect: 'none' } as ViewStyle;

export function Pressable({ style, children, ...props }: PressableProps) {
  const { tokenStyle, otherProps } = resolveTokens(props, PRESSABLE, useTheme());
  return (
    <PlatformPressable
      // Android's screen reader would read out the texts of the pressable as a whole, and again one by one.
      importantForAccessibility={props.accessible === false ? 'no' : undefined}
      {...otherProps}
      style={[WITHOUT_CARET, tokenStyle, style]}
    >
      {withTouchArea(children, props.hitSlop)}
    </PlatformPressable>
  );
}
