import { Children, isValidElement, type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { PressableHighlight, type PressableHighlightProps } from '../buttons/PressableHighlight';
import type { BoxProps } from '../primitives/Box';
import { TransitionBox } from '../primitives/TransitionBox';
import type { ColorRole } from '../theme/colors';
import { useTheme } from '../theme/useTheme';
import {
  CARD_SELECTABLE_COLORS,
  type CardSelectableColor,
  CardSelectableContent,
  CardSelectableContext,
} from './CardSelectableText';

const CHANGE = { transitionProperty: 'all', transitionDuration: '300ms' } as const;
const PRESS = { opacity: 1, transitionProperty: 'opacity', transitionDuration: '300ms' } as const;
const PRESSED = { opacity: 0.45, transitionDuration: '50ms' } as const;

const ABOVE_CONTENT = { zIndex: 1 };
const BELOW_CONTENT = { zIndex: -1 };

export interface CardSelectableProps extends BoxProps, Pick<PressableHighlightProps, 'onPress' | 'disabled'> {
  isSelected: boolean;
  color?: CardSelectableColor;
  /** Names the card where the words in it do not. */
  'aria-label'?: string;
}

/**
 * One of several cards of which one can be chosen. The whole card takes the press that chooses it; once chosen, it is
 * its content that can be pressed.
 */
export function CardSelectable({
  isSelected,
  color = 'default',
  onPress,
  disabled,
  testID,
  'aria-label': label,
  children,
  ...props
}: CardSelectableProps) {
  const { background, border, selected } = CARD_SELECTABLE_COLORS[color];
  const [isPressed, setIsPressed] = useState(false);

  return (
    <TransitionBox
      backgroundColor={background}
      borderRadius="s"
      {...props}
      style={[PRESS, isPressed && PRESSED, props.style]}
    >
      <PressableHighlight
        role="radio"
        aria-checked={isSelected}
        aria-label={label ?? getWords(children)}
        testID={testID}
        disabled={disabled}
        // Not disabled once chosen: keys and screen readers still find it.
        onPress={isSelected ? undefined : onPress}
        onPressIn={() => setIsPressed(!isSelected)}
        onPressOut={() => setIsPressed(false)}
        style={[StyleSheet.absoluteFill, isSelected ? BELOW_CONTENT : ABOVE_CONTENT]}
      />
      <CardSelectableContext value={{ isSelected, color }}>
        <CardSelectableContent>{children}</CardSelectableContent>
      </CardSelectableContext>
      <SelectionFrame color={isSelected ? selected : border} />
    </TransitionBox>
  );
}

/** The words that stand in elements; what components add when they are drawn is not among them. */
function getWords(node: ReactNode): string {
  const words = Children.toArray(node).map((child) =>
    isValidElement<{ children?: ReactNode }>(child) ? getWords(child.props.children) : String(child),
  );
  return words.filter(Boolean).join(' ');
}

/** The border of a selectable card, laid over it; it changes colour smoothly. */
function SelectionFrame({ color }: { color: ColorRole }) {
  const { colors } = useTheme();
  return (
    <TransitionBox
      pointerEvents="none"
      position="absolute"
      top={0}
      left={0}
      width="100%"
      height="100%"
      borderWidth={1}
      borderRadius="s"
      style={[CHANGE, { borderColor: colors[color] }]}
    />
  );
}
