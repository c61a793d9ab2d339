import { operatingSystem } from '@/platform/system';
import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';

/** Android opens the keyboard only once the screen stands. */
const DELAY = operatingSystem === 'android' ? 200 : 0;

/** Focuses the input when its screen first has the focus, and never again. */
export function useAutoFocusInput(input: RefObject<TextInput | null>): void {
  const isFocused = useIsFocused();
  const hasFocusedInput = useRef(false);

  useEffect(() => {
    if (!isFocused || hasFocusedInput.current) return undefined;
    const focusInput = () => {
      hasFocusedInput.current = true;
      input.current?.focus();
    };
    if (DELAY === 0) return focusInput();
    const timer = setTimeout(focusInput, DELAY);
    return () => clearTimeout(timer);
  }, [isFocused, input]);
}
