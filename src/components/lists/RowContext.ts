import { createContext, type ReactElement } from 'react';
import type { ItemMemory } from './itemMemory';

export interface Row {
  /** Which item the row shows. Rows are used again for other items. */
  itemKey: string;
  /** Shared by all that the item shows; without it each part keeps its own. */
  memory?: ItemMemory;
  /** Shows a sheet outside the row, which may go while the sheet is open; null takes it away. */
  showSheet: (id: string, sheet: ReactElement | null) => void;
}

/** The row of a fast list around the reader, if there is one, or what keeps sheets as a list does. */
export const RowContext = createContext<Row | null>(null);
