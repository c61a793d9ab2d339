import { type ReactNode, use } from 'react';
import { isPlainText } from '../primitives/isPlainText';
import { Text, type TextProps } from '../primitives/Text';
import { CardContext, getCardRoles } from './CardContext';

/** A text in the colour of the card around it. */
export function CardText({ children, ...props }: Omit<TextProps, 'color'>) {
  const { foreground } = getCardRoles(use(CardContext));
  if (!children) return null;
  return (
    <Text customColor={foreground} {...props}>
      {children}
    </Text>
  );
}

export function CardContent({ children }: { children: ReactNode }) {
  return isPlainText(children) ? <CardText>{children}</CardText> : children;
}
