import type { BottomModalHandle } from '@/components/sheets/types';
import { storage } from '@/core/storage';
import { useEffect, useRef, useState } from 'react';
import { IS_LIST_EXPANDED_STORAGE_KEY } from '../store/createRidesSearchStore';
import { useRidesSearchStore } from '../store/useRidesSearchStore';

/**
 * Makes the sheet follow the store, and the store the sheet when a finger moves it. What the sheet is told depends on
 * where it last said to be, so that a change that it has caused itself does not send it back.
 */
export function useSheetInStepWithStore() {
  const { isListDisplayed, isListExpanded, setIsListDisplayed, setIsListExpanded } = useRidesSearchStore(
    (state) => ({
      isListDisplayed: state.isListDisplayed,
      isListExpanded: state.isListExpanded,
      setIsListDisplayed: state.setIsListDisplayed,
      setIsListExpanded: state.setIsListExpanded,
    }),
  );
  const sheet = useRef<BottomModalHandle>(null);
  const lastReport = useRef({ isShown: false, isExpanded: false });
  const [isReady, setIsReady] = useState(false);

  useEffect(() => {
    if (isListDisplayed === lastReport.current.isShown) return;
    if (isListDisplayed) sheet.current?.present();
    // Closed, not dismissed: the list keeps its rides and its place.
    else sheet.current?.close();
    // The opposite may be wanted before the sheet has arrived and reports.
    lastReport.current.isShown = isListDisplayed;
  }, [isListDisplayed]);

  useEffect(() => {
    if (!isReady) return;
    const { isExpanded } = lastReport.current;
    if (isListExpanded && !isExpanded) sheet.current?.expand();
    if (!isListExpanded && isExpanded) sheet.current?.collapse();
  }, [isListExpanded, isReady]);

  const handleChange = (index: number) => {
    const isShown = index !== -1;
    const isExpanded = index === 1;
    if (isExpanded !== lastReport.current.isExpanded) storage.set(IS_LIST_EXPANDED_STORAGE_KEY, isExpanded);
    lastReport.current = { isShown, isExpanded };

    setIsReady(true);
    setIsListDisplayed(isShown);
    // The sheet rises collapsed; what the device remembers is still to come.
    if (isReady || !isListExpanded) setIsListExpanded(isExpanded);
  };

  return { ref: sheet, onChange: handleChange };
}
