import { createRequiredContext } from '@/core/createRequiredContext';
import type { UserSummary } from '@/api/records/userSummary';

/** What all rows share. It seldom changes: each change draws them all. */
export interface Rows {
  currentUserId?: number;
  otherParty?: UserSummary;
  isRideOwner: boolean;
  /** Withdrawn, or turned down for another: no price of it holds any longer. */
  isOfferOver: boolean;
  /** The row that was pressed last: it shows when it was sent. A message and a proposal may have the same id. */
  touchedKey?: string;
  setTouchedKey: (key: string) => void;
}

export const [RowsContext, useRows] = createRequiredContext<Rows>('RowsContext');
