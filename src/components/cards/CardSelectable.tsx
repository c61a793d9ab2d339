import { type ReactNode, useMemo } from 'react';
import { PressableHighlight, type PressableHighlightProps } from '../buttons/PressableHighlight';
import { CARD_SELECTABLE_COLORS, type CardSelectableColor } from './cardSelectableColors';
import { CardSelectableContent } from './CardSelectableContent';
import { CardSelectableContext } from './CardSelectableContext';
import { SelectionFrame } from './SelectionFrame';

export interface CardSelectableProps extends Omit<PressableHighlightProps, 'children'> {
  isSelected: boolean;
  color?: CardSelectableColor;
  children?: ReactNode;
}

/** One of several cards of which one can be chosen. */
export function CardSelectable({
  isSelected,
  color = 'default',
  onPress,
  children,
  ...props
}: CardSelectableProps) {
  const { background, border, selected } = CARD_SELECTABLE_COLORS[color];
  // Each text of the card redraws when this record changes.
  const context = useMemo(() => ({ isSelected, color }), [isSelected, color]);

  return (
    <PressableHighlight
      role="radio"
      aria-checked={isSelected}
      // Not disabled: keys and screen readers still find the chosen card.
      pointerEvents={isSelected ? 'none' : undefined}
      onPress={isSelected ? undefined : onPress}
      backgroundColor={background}
      borderRadius="s"
      {...props}
    >
      <CardSelectableContext value={context}>
        <CardSelectableContent>{children}</CardSelectableContent>
      </CardSelectableContext>
      <SelectionFrame color={isSelected ? selected : border} />
    </PressableHighlight>
  );
}
