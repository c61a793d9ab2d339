import { use } from 'react';
import { BottomModalContext, type BottomModalOperations } from './BottomModalContext';
import { StackContext } from './StackContext';

interface SheetHostOperations {
  dismissAll: () => void;
}

/** Inside a sheet, `dismiss` closes that sheet; elsewhere it closes the topmost one. */
export function useBottomModal(): BottomModalOperations & SheetHostOperations {
  const { layers } = use(StackContext);
  const sheet = use(BottomModalContext);
  return {
    dismiss: () => layers.at(-1)?.close(),
    dismissAll: () => layers.forEach(({ close }) => close()),
    ...sheet,
  };
}
