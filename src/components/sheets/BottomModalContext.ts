import { createContext } from 'react';

export interface BottomModalOperations {
  /** Closes the sheet around the caller, then runs the callback. */
  dismiss: (afterClose?: () => unknown) => void;
}

/** What a sheet offers to its content. */
export const BottomModalContext = createContext<Partial<BottomModalOperations>>({});
