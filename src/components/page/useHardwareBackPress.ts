import { addBackButtonListener } from '@/platform/back-button';
import { useIsFocused } from '@react-navigation/native';
import { useDeferredValue, useEffect, useEffectEvent } from 'react';

/**
 * Calls the handler when the back button is pressed while the screen has the focus. The handler returns true if it has
 * handled the press.
 */
export function useHardwareBackPress(handler: () => boolean): void {
  const isFocused = useIsFocused();
  // Phones call the latest listener first. Add this one a render later, after the listener that the navigation adds.
  const isListening = useDeferredValue(isFocused, false) && isFocused;
  const answer = useEffectEvent(handler);
  useEffect(() => (isListening ? addBackButtonListener(() => answer()) : undefined), [isListening]);
}
