import { waitingTime } from '@/platform/waiting-time';
import { useEffect, useState } from 'react';

/** Follows a text once it has not changed for so many milliseconds, and at once when it was emptied. */
export function useSettledText(text: string, quietTime: number): string {
  const [settledText, setSettledText] = useState(text);
  // What was searched before must not come back with the next letter.
  if (text === '' && settledText !== '') setSettledText('');

  useEffect(() => {
    const timer = setTimeout(() => setSettledText(text), waitingTime(quietTime));
    return () => clearTimeout(timer);
  }, [text, quietTime]);

  return settledText;
}
