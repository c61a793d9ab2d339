import { addBackButtonListener } from '@/platform/back-button';
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

/** Hears the back button while the screen has focus; the handler answers true when it has dealt with the press. */
export function useHardwareBackPress(handler: () => boolean): void {
  const isFocused = useIsFocused();
  useEffect(() => (isFocused ? addBackButtonListener(handler) : undefined), [handler, isFocused]);
}
