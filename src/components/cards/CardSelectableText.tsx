import { use } from 'react';
import { Text, type TextProps } from '../primitives/Text';
import { CARD_SELECTABLE_COLORS } from './cardSelectableColors';
import { CardSelectableContext } from './CardSelectableContext';

interface CardSelectableTextProps extends Omit<TextProps, 'color'> {
  /** Stays as it is when the card is selected. */
  keepBaseColor?: boolean;
}

export function CardSelectableText({ keepBaseColor = false, children, ...props }: CardSelectableTextProps) {
  const { isSelected = false, color = 'default' } = use(CardSelectableContext);
  const { selected, foreground } = CARD_SELECTABLE_COLORS[color];
  if (!children) return null;
  return (
    <Text customColor={isSelected && !keepBaseColor ? selected : foreground} {...props}>
      {children}
    </Text>
  );
}
