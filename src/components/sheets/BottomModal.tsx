import { memo, use } from 'react';
import { RowContext } from '../lists/RowContext';
import { ClosableSheet } from './ClosableSheet';
import type { BottomModalProps } from './types';

function Sheet(props: BottomModalProps) {
  const row = use(RowContext);
  // A row that comes to show another item has another sheet.
  return <ClosableSheet key={row?.itemKey} row={row} {...props} />;
}

/** A sheet that slides up from the bottom of the screen when its handle presents it. */
export const BottomModal = memo(Sheet);
