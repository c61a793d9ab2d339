import type { BottomModalHandle } from '@/components/sheets/types';
import { storage } from '@/core/storage';
import { useEffect, useRef, useState } from 'react';
import { IS_LIST_EXPANDED_STORAGE_KEY } from '../store/createRidesSearchStore';
import { pick, useRidesSearchStore } from '../store/useRidesSearchStore';

/** Makes the sheet follow the store, and the store the sheet when a finger moves it. */
export function useSheetInStepWithStore() {
  const { isListDisplayed, isListExpanded, setIsListExpanded } = useRidesSearchStore(
    pick('isListDisplayed', 'isListExpanded', 'setIsListExpanded'),
  );
  const sheet = useRef<BottomModalHandle>(null);
  const [hasRisen, setHasRisen] = useState(false);

  useEffect(() => {
    if (isListDisplayed) sheet.current?.present();
    // Closed, not dismissed: the list keeps its rides and its place.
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
    // The sheet rises collapsed; what the device remembers is still to come.
    if (!hasRisen && isListExpanded) return;
    const isExpanded = index === 1;
    if (isExpanded !== isListExpanded) setIsListExpanded(isExpanded);
  };

  return { ref: sheet, onChange: handleChange };
}
