import { waitingTime } from '@/platform/waiting-time';
import { useEffect, useState } from 'react';

/** Follows a value once it has not changed for so many milliseconds. */
export function useSettledValue<Value>(value: Value, quietTime: number): Value {
  const [settledValue, setSettledValue] = useState(value);

  useEffect(() => {
    const timer = setTimeout(() => setSettledValue(value), waitingTime(quietTime));
    return () => clearTimeout(timer);
  }, [value, quietTime]);

  return settledValue;
}
