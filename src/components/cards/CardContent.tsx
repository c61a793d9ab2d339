import type { ReactNode } from 'react';
import { isPlainText } from '../primitives/isPlainText';
import { CardText } from './CardText';

export function CardContent({ children }: { children: ReactNode }) {
  return isPlainText(children) ? <CardText>{children}</CardText> : children;
}
