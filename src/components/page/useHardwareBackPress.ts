import { addBackButtonListener } from '@/platform/back-button';
import { useIsFocused } from '@react-navigation/native';
import { useDeferredValue, useEffect, useEffectEvent } from 'react';

/** Hears the back button while the screen has focus; the handler answers true when it has dealt with the press. */
export function useHardwareBackPress(handler: () => boolean): void {
  const isFocused = useIsFocused();
  // Phones ask first whoever came last, and the navigation comes after the screens that are drawn with it.
  const isListening = useDeferredValue(isFocused, false) && isFocused;
  const answer = useEffectEvent(handler);
  useEffect(() => (isListening ? addBackButtonListener(() => answer()) : undefined), [isListening]);
}
