import { Box, type BoxProps } from '../primitives/Box';
import { CARD_COLORS, type CardColor, type CardVariant } from './cardColors';
import { CardContent } from './CardText';
import { CardContext } from './CardContext';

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
