import { Children, type ReactNode } from 'react';

/** Whether the children are words only, which a platform view cannot hold by itself. */
export function isPlainText(children: ReactNode): boolean {
  const parts = Children.toArray(children);
  return parts.length > 0 && parts.every((part) => typeof part === 'string' || typeof part === 'number');
}
