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
  'ref' | 'children' | 'onPress' | 'onPressIn' | 'onPressOut' | 'onLongPress' | 'disabled'
> {
  children?: ReactNode;
  /** Further presses are ignored while the promise that it returns is pending. */
  onPress?: PressHandler;
  onPressIn?: (event: GestureResponderEvent) => void;
  onPressOut?: (event: GestureResponderEvent) => void;
  onLongPress?: () => void;
  /** What a long press does. Screen readers and switches offer it by this name. */
  longPressName?: string;
  disabled?: boolean;
  /** Ignores presses without looking disabled, for actions whose end only the caller knows. */
  busy?: boolean;
  /** The haptic feedback that plays before `onPress` runs. */
  impactFeedbackStyle?: ImpactStyle;
}

export function PressableHighlight({
  onPress,
  onPressIn,
  onPressOut,
  onLongPress,
  longPressName,
  disabled = false,
  busy = false,
  impactFeedbackStyle,
  role = 'button',
  children,
  ...props
}: PressableHighlightProps) {
  const view = useRef<View>(null);
  /** Whether the button is pressed. Undefined until the first touch, so that most buttons render no `PressFade`. */
  const [isPressed, setIsPressed] = useState<boolean>();

  const handlePress = usePressOnce((event: GestureResponderEvent) => {
    // Ignore the press here and leave `disabled` off: a disabled button loses the focus in browsers.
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
      {...(longPressName && {
        accessibilityActions: [{ name: 'longpress', label: longPressName }],
        onAccessibilityAction: onLongPress,
      })}
      {...props}
      disabled={disabled}
      onPress={handlePress}
      onPressIn={handlePressIn}
      onPressOut={handlePressOut}
      onLongPress={onLongPress}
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
