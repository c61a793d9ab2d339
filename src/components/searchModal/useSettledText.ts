import { waitingTime } from '@/platform/waiting-time';
import { useEffect, useState } from 'react';

/** Follows a value once it has not changed for so many milliseconds. */
export function useSettledValue<Value>(value: Value, quietTime: number): Value {
  return useSettling(value, quietTime)[0];
}

/** Follows a text in the same way, and at once when it was emptied. */
export function useSettledText(text: string, quietTime: number): string {
  const [settledText, setSettledText] = useSettling(text, quietTime);
  // What was searched before must not come back with the next letter.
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
