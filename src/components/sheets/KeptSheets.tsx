import { type ReactNode, use } from 'react';
import { RowContext } from '../lists/RowContext';
import { useRowSheets } from '../lists/useRowSheets';

/**
 * Sheets opened in here outlive what has opened them, and go with this. For buttons that a record shows or hides: it may
 * change while the sheet is open. Rows of lists have this already.
 */
export function KeptSheets({ children }: { children: ReactNode }) {
  const isInList = use(RowContext) !== null;
  const { sheets, showSheet } = useRowSheets();
  if (isInList) return children;
  return (
    <>
      <RowContext value={{ itemKey: '', showSheet }}>{children}</RowContext>
      {sheets}
    </>
  );
}
