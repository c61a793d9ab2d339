import type { ReactNode } from 'react';
import { type Row, RowContext } from './RowContext';

export function ListRow({ itemKey, memory, showSheet, children }: Row & { children: ReactNode }) {
  return <RowContext value={{ itemKey, memory, showSheet }}>{children}</RowContext>;
}
