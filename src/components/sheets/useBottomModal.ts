import { use } from 'react';
import { BottomModalContext, type BottomModalOperations } from './sheetContexts';
import { useStack } from './SheetHost';

interface SheetHostOperations {
  dismissAll: () => void;
}

/** Inside a sheet, `dismiss` closes that sheet; elsewhere it closes the topmost one. */
export function useBottomModal(): BottomModalOperations & SheetHostOperations {
  const { closeTopLayer, closeAllLayers } = useStack();
  const sheet = use(BottomModalContext);
  return { dismiss: sheet?.dismiss ?? (() => closeTopLayer()), dismissAll: closeAllLayers };
}
