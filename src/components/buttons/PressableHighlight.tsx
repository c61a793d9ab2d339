import { isStrayPress } from '@/platform/double-press';
import { playImpact, type ImpactStyle } from '@/platform/haptics';
import { getPressKeyProps } from '@/platform/keyboard';
import { PressFade } from '@/platform/transitions';
import { type ReactNode, useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, type View } from 'react-native';
import { Pressable, type PressableProps } from '../primitives/Pressable';
import { type PressHandler, usePressOnce } from './usePressOnce';

export interface PressableHighlightProps extends Omit<
  PressableProps,
  'ref' | 'children' | 'onPress' | 'onPressIn' | 'onPressOut' | 'disabled'
> {
  children?: ReactNode;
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
  children,
  ...props
}: PressableHighlightProps) {
  const view = useRef<View>(null);
  /** Undefined until the first touch. */
  const [isPressed, setIsPressed] = useState<boolean>();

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
    <Pressable
      ref={view}
      role={role}
      aria-busy={busy}
      {...(!disabled && getPressKeyProps(role, handlePress))}
      {...props}
      disabled={disabled}
      onPress={handlePress}
      onPressIn={handlePressIn}
      onPressOut={handlePressOut}
    >
      {children}
      {isPressed !== undefined && (
        <PressFade view={view} isPressed={isPressed} restingOpacity={getOpacity(props)} />
      )}
    </Pressable>
  );
}

function getOpacity({ opacity, style }: Pick<PressableProps, 'opacity' | 'style'>): number {
  return Number(StyleSheet.flatten([{ opacity }, style]).opacity ?? 1);
}
