import { Children, type ReactNode } from 'react';

/** Whether the children are only text, which React Native can render only inside a `Text`. */
export function isPlainText(children: ReactNode): boolean {
  const parts = Children.toArray(children);
  return parts.length > 0 && parts.every((part) => typeof part === 'string' || typeof part === 'number');
}
