import { use } from 'react';
import { BottomModalContext, type BottomModalOperations, useStack } from './sheetContexts';

interface SheetHostOperations {
  /** Closes the surrounding sheet; resolves once it has closed. */
  close: () => Promise<void>;
  /**
   * Closes all open sheets. After a request, call the action's `closeSheets` instead, which spares sheets that the user
   * has opened since.
   */
  dismissAll: () => void;
}

/** Inside a sheet, `dismiss` closes that sheet; elsewhere it closes the topmost one. */
export function useBottomModal(): BottomModalOperations & SheetHostOperations {
  const { closeTopLayer, noteLayers } = useStack();
  const sheet = use(BottomModalContext);
  const dismissTopLayer: BottomModalOperations['dismiss'] = (afterClose) => {
    closeTopLayer();
    afterClose?.(true);
  };
  const dismiss = sheet?.dismiss ?? dismissTopLayer;
  const close = () => new Promise<void>((resolve) => dismiss(() => resolve()));
  return { dismiss, close, dismissAll: () => noteLayers()() };
}
