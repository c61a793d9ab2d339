import { waitingTime } from '@/platform/waiting-time';
import { useEffect, useState } from 'react';

/** Debounces a value: returns it once it has not changed for this time, in milliseconds. */
export function useSettledValue<Value>(value: Value, quietTime: number): Value {
  return useSettling(value, quietTime)[0];
}

/** Debounces a text, but returns an empty text at once. */
export function useSettledText(text: string, quietTime: number): string {
  const [settledText, setSettledText] = useSettling(text, quietTime);
  // Without this, the next letter would bring back the results of the old search for a moment.
  if (text === '' && settledText !== '') setSettledText('');
  return settledText;
}

function useSettling<Value>(value: Value, quietTime: number) {
  const [settledValue, setSettledValue] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setSettledValue(value), waitingTime(quietTime));
    return () => clearTimeout(timer);
  }, [value, quietTime]);
  return [settledValue, setSettledValue] as const;
}
