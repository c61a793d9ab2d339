import { useMemo } from 'react';
import { Box, type BoxProps } from '../primitives/Box';
import { CARD_COLORS, type CardColor, type CardVariant } from './cardColors';
import { CardContent } from './CardContent';
import { CardContext } from './CardContext';

export interface CardProps extends BoxProps {
  variant?: CardVariant;
  color?: CardColor;
}

export function Card({ variant = 'contained', color = 'default', children, ...props }: CardProps) {
  const { contained, outlined } = CARD_COLORS[color];
  // Each text of the card redraws when this record changes.
  const context = useMemo(() => ({ variant, color }), [variant, color]);

  return (
    <Box
      padding="m"
      borderRadius="s"
      backgroundColor={variant === 'contained' ? contained.background : undefined}
      borderWidth={variant === 'outlined' ? 1 : undefined}
      borderColor={variant === 'outlined' ? outlined.border : undefined}
      {...props}
    >
      <CardContext value={context}>
        <CardContent>{children}</CardContent>
      </CardContext>
    </Box>
  );
}
