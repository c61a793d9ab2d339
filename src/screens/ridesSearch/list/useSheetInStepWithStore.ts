import type { BottomModalHandle } from '@/components/sheets/types';
import { storage } from '@/core/storage';
import { useEffect, useRef, useState } from 'react';
import { IS_LIST_EXPANDED_STORAGE_KEY } from '../store/createRidesSearchStore';
import { pick, useRidesSearchStore } from '../store/useRidesSearchStore';

/** Keeps the sheet and the store in sync, whether a button or a drag changes the sheet. */
export function useSheetInStepWithStore() {
  const { isListDisplayed, isListExpanded, setIsListExpanded } = useRidesSearchStore(
    pick('isListDisplayed', 'isListExpanded', 'setIsListExpanded'),
  );
  const sheet = useRef<BottomModalHandle>(null);
  const [hasRisen, setHasRisen] = useState(false);

  useEffect(() => {
    if (isListDisplayed) sheet.current?.present();
    // Close the sheet and do not dismiss it: that would unmount the list and lose its scroll position.
    else sheet.current?.close();
  }, [isListDisplayed]);

  useEffect(() => {
    if (!hasRisen || !isListDisplayed) return;
    if (isListExpanded) sheet.current?.expand();
    else sheet.current?.collapse();
  }, [isListDisplayed, isListExpanded, hasRisen]);

  useEffect(() => storage.set(IS_LIST_EXPANDED_STORAGE_KEY, isListExpanded), [isListExpanded]);

  const handleChange = (index: number) => {
    setHasRisen(true);
    // The sheet always opens collapsed. Keep the stored state, which the effect above applies next.
    if (!hasRisen && isListExpanded) return;
    const isExpanded = index === 1;
    if (isExpanded !== isListExpanded) setIsListExpanded(isExpanded);
  };

  return { ref: sheet, onChange: handleChange };
}
