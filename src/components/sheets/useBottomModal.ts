import { use } from 'react';
import { BottomModalContext, type BottomModalOperations } from './BottomModalContext';
import { StackContext } from './StackContext';

interface SheetHostOperations {
  dismissAll: () => void;
}

/** Inside a sheet, `dismiss` closes that sheet; elsewhere it closes the topmost one. */
export function useBottomModal(): BottomModalOperations & SheetHostOperations {
  const { closeTopLayer, closeAllLayers } = use(StackContext);
  const sheet = use(BottomModalContext);
  return { dismiss: () => closeTopLayer(), dismissAll: closeAllLayers, ...sheet };
}
