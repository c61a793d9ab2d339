import type { ReactNode } from 'react';
import { isPlainText } from '../primitives/isPlainText';
import { CardSelectableText } from './CardSelectableText';

export function CardSelectableContent({ children }: { children: ReactNode }) {
  return isPlainText(children) ? <CardSelectableText>{children}</CardSelectableText> : children;
}
