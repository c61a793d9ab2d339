import { waitingTime } from '@/platform/waiting-time';
import { useEffect, useState } from 'react';

/** Debounces a value: returns it once it has not changed for this time, in milliseconds. */
export function useDebouncedValue<Value>(value: Value, quietTime: number): Value {
  return useDebounce(value, quietTime)[0];
}

/** Debounces a text, but returns an empty text at once. */
export function useDebouncedText(text: string, quietTime: number): string {
  const [debouncedText, setDebouncedText] = useDebounce(text, quietTime);
  // Clear the debounced text at once: the next letter would bring back the results of the old search for a moment.
  if (text === '' && debouncedText !== '') setDebouncedText('');
  return debouncedText;
}

function useDebounce<Value>(value: Value, quietTime: number) {
  const [debouncedValue, setDebouncedValue] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setDebouncedValue(value), waitingTime(quietTime));
    return () => clearTimeout(timer);
  }, [value, quietTime]);
  return [debouncedValue, setDebouncedValue] as const;
}
