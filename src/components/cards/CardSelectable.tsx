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

interface CardSelectableProps extends BoxProps, Pick<PressableHighlightProps, 'onPress' | 'disabled'> {
  isSelected: boolean;
  color?: CardSelectableColor;
  /** Names the card for screen readers, if its texts do not. */
  'aria-label'?: string;
}

/**
 * A radio button that looks like a card. A press anywhere on the card chooses it; the controls inside take presses only
 * once it is chosen.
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
        // A chosen card is not disabled, so that the keyboard and screen readers still reach it.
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

/** The texts among the children, without those that components render themselves. */
function getWords(node: ReactNode): string {
  const words = Children.toArray(node).map((child) =>
    isValidElement<{ children?: ReactNode }>(child) ? getWords(child.props.children) : String(child),
  );
  return words.filter(Boolean).join(' ');
}

/** The card's border, rendered as an overlay whose colour changes are animated. */
function SelectionFrame({ color }: { color: ColorRole }) {
  const { colors } = useTheme();
  return (
    <TransitionBox
      pointerEvents="none"
      borderWidth={1}
      borderRadius="s"
      style={[StyleSheet.absoluteFill, CHANGE, { borderColor: colors[color] }]}
    />
  );
}
