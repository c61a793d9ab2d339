import { isStrayPress } from '@/platform/double-press';
import { playImpact } from '@/platform/haptics';
import type { ImpactStyle } from '@/platform/haptics/types';
import { getPressKeyProps } from '@/platform/keyboard';
import { withTransitions } from '@/platform/transitions';
import { useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { Pressable, type PressableProps } from '../primitives/Pressable';
import { type PressHandler, usePressOnce } from './usePressOnce';

const FadingPressable = withTransitions(Pressable);

const RELEASED = { opacity: 1, transitionProperty: 'opacity', transitionDuration: '300ms' } as const;
const PRESSED = { opacity: 0.45, transitionProperty: 'opacity', transitionDuration: '50ms' } as const;

export interface PressableHighlightProps extends Omit<
  PressableProps,
  'onPress' | 'onPressIn' | 'onPressOut' | 'disabled'
> {
  /** While the promise that it returns is pending, further presses do nothing. */
  onPress?: PressHandler;
  onPressIn?: (event: GestureResponderEvent) => void;
  onPressOut?: (event: GestureResponderEvent) => void;
  disabled?: boolean;
  /** For actions whose end only the caller knows: takes no presses and looks as before. */
  busy?: boolean;
  /** The tap to be felt before `onPress` runs. */
  impactFeedbackStyle?: ImpactStyle;
}

export function PressableHighlight({
  onPress,
  onPressIn,
  onPressOut,
  disabled = false,
  busy = false,
  impactFeedbackStyle,
  role = 'button',
  style,
  ...props
}: PressableHighlightProps) {
  const [isPressed, setIsPressed] = useState(false);

  const handlePress = usePressOnce((event: GestureResponderEvent) => {
    // Not "disabled", with which a browser takes the focus away from the button.
    if (busy || isStrayPress(event)) return undefined;
    return impactFeedbackStyle
      ? playImpact(impactFeedbackStyle).then(() => onPress?.(event))
      : onPress?.(event);
  });
  const handlePressIn = (event: GestureResponderEvent) => {
    if (busy) return;
    setIsPressed(true);
    onPressIn?.(event);
  };
  const handlePressOut = (event: GestureResponderEvent) => {
    setIsPressed(false);
    onPressOut?.(event);
  };

  return (
    <FadingPressable
      role={role}
      aria-busy={busy}
      {...(!disabled && getPressKeyProps(role, handlePress))}
      {...props}
      disabled={disabled}
      onPress={handlePress}
      onPressIn={handlePressIn}
      onPressOut={handlePressOut}
      style={[isPressed ? PRESSED : RELEASED, style]}
    />
  );
}
