import { createContext, type ReactNode, use } from 'react';
import { isPlainText } from '../primitives/isPlainText';
import { Text, type TextProps } from '../primitives/Text';
import type { ColorRole } from '../theme/colors';

/** The state of the surrounding selectable card, which decides the colour of its texts. */
export const CardSelectableContext = createContext<{ isSelected?: boolean; color?: CardSelectableColor }>({});

interface CardSelectableTextProps extends Omit<TextProps, 'color'> {
  /** Keeps the colour of the text when the card is selected. */
  keepBaseColor?: boolean;
}

export function CardSelectableText({ keepBaseColor = false, children, ...props }: CardSelectableTextProps) {
  const { isSelected = false, color = 'default' } = use(CardSelectableContext);
  const { selected, foreground } = CARD_SELECTABLE_COLORS[color];
  if (!children) return null;
  return (
    <Text hasEvenLines customColor={isSelected && !keepBaseColor ? selected : foreground} {...props}>
      {children}
    </Text>
  );
}

export function CardSelectableContent({ children }: { children: ReactNode }) {
  return isPlainText(children) ? <CardSelectableText>{children}</CardSelectableText> : children;
}

interface CardSelectableRoles {
  border: ColorRole;
  /** Colour of the border and the texts of a selected card. */
  selected: ColorRole;
  background: ColorRole;
  foreground: ColorRole;
}

export const CARD_SELECTABLE_COLORS = {
  default: {
    border: 'cardSelectableDefaultBorder',
    selected: 'cardSelectableDefaultSelected',
    background: 'cardSelectableDefaultBackground',
    foreground: 'cardSelectableDefaultForeground',
  },
  defaultLight: {
    border: 'cardSelectableDefaultLightBorder',
    selected: 'cardSelectableDefaultLightSelected',
    background: 'cardSelectableDefaultLightBackground',
    foreground: 'cardSelectableDefaultLightForeground',
  },
} as const satisfies Record<string, CardSelectableRoles>;

export type CardSelectableColor = keyof typeof CARD_SELECTABLE_COLORS;
