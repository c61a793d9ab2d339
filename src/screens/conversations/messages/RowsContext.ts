import { createRequiredContext } from '@/core/createRequiredContext';
import type { UserSummary } from '@/api/records/userSummary';

/** What all rows share. Each change renders every row again, so nothing here may change often. */
interface Rows {
  currentUserId?: number;
  otherParty?: UserSummary;
  isRideOwner: boolean;
  /** Whether the offer was withdrawn or refused. All its prices are crossed out then. */
  isOfferOver: boolean;
  /** Whether texts can be selected. */
  isSelectable: boolean;
  /** Key of the row that was pressed last. An id would not do, because a message and a proposal may have the same. */
  touchedKey?: string;
  setTouchedKey: (key: string) => void;
}

export const [RowsContext, useRows] = createRequiredContext<Rows>('RowsContext');
