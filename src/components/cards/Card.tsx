import { createContext, type ReactNode, use } from 'react';
import { Box, type BoxProps } from '../primitives/Box';
import { isPlainText } from '../primitives/isPlainText';
import { Text, type TextProps } from '../primitives/Text';
import { CARD_COLORS, type CardColor, type CardVariant } from './cardColors';

export interface CardProps extends BoxProps {
  variant?: CardVariant;
  color?: CardColor;
}

export function Card({ variant = 'contained', color = 'default', children, ...props }: CardProps) {
  const { contained, outlined } = CARD_COLORS[color];

  return (
    <Box
      padding="m"
      borderRadius="s"
      backgroundColor={variant === 'contained' ? contained.background : undefined}
      borderWidth={variant === 'outlined' ? 1 : undefined}
      borderColor={variant === 'outlined' ? outlined.border : undefined}
      {...props}
    >
      <CardContext value={{ variant, color }}>
        <CardContent>{children}</CardContent>
      </CardContext>
    </Box>
  );
}

/** A text in the colour of the surrounding card. */
export function CardText({ children, ...props }: Omit<TextProps, 'color'>) {
  const { foreground } = getCardRoles(use(CardContext));
  if (!children) return null;
  return (
    <Text hasEvenLines customColor={foreground} {...props}>
      {children}
    </Text>
  );
}

function CardContent({ children }: { children: ReactNode }) {
  return isPlainText(children) ? <CardText>{children}</CardText> : children;
}

/** The look of the surrounding card, from which its texts and handles take their colours. */
export const CardContext = createContext<{ variant?: CardVariant; color?: CardColor }>({});

/** The colours of the surrounding card, or those of a default card where there is none. */
export function getCardRoles({
  variant = 'contained',
  color = 'default',
}: {
  variant?: CardVariant;
  color?: CardColor;
}) {
  return CARD_COLORS[color][variant];
}
