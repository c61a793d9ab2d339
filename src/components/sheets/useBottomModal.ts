import { useBottomSheetModal } from '@gorhom/bottom-sheet';
import { use } from 'react';
import { BottomModalContext, type BottomModalOperations } from './BottomModalContext';

type SheetHostOperations = Pick<ReturnType<typeof useBottomSheetModal>, 'dismissAll'>;

/** Inside a sheet, `dismiss` closes that sheet; elsewhere it closes the topmost one. */
export function useBottomModal(): BottomModalOperations & SheetHostOperations {
  const host = useBottomSheetModal();
  const sheet = use(BottomModalContext);
  return { dismiss: () => host.dismiss(), dismissAll: host.dismissAll, ...sheet };
}
