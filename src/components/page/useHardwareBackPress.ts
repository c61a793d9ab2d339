import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { BackHandler } from 'react-native';

/** Hears the back button while the screen has focus; the handler answers true when it has dealt with the press. */
export function useHardwareBackPress(handler: () => boolean): void {
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!isFocused) return undefined;
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
    return () => subscription.remove();
  }, [handler, isFocused]);
}
