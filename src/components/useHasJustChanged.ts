import { waitingTime } from '@/platform/waiting-time';
import { useEffect, useState } from 'react';

/** In milliseconds. */
const TIME_TO_LOOK = 700;

/** A tap may be on its way when the other party's price comes, and must not agree to what nobody has seen. */
export function useHasJustChanged(content: string): boolean {
  const [seenContent, setSeenContent] = useState(content);
  useEffect(() => {
    if (content === seenContent) return undefined;
    const timer = setTimeout(() => setSeenContent(content), waitingTime(TIME_TO_LOOK));
    return () => clearTimeout(timer);
  }, [content, seenContent]);
  return content !== seenContent;
}
