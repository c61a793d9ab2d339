import { waitingTime } from '@/platform/waiting-time';
import { useEffect, useState } from 'react';

/** In milliseconds. */
const TIME_TO_LOOK = 700;

/**
 * What the user has had time to see: follows a change a moment later, because a tap may already be under way. Hand it to
 * `requireSeen`.
 */
export function useSeen<Terms>(shown: Terms): Terms {
  const [seen, setSeen] = useState({ terms: shown });
  useEffect(() => {
    if (shown === seen.terms) return undefined;
    const timer = setTimeout(() => setSeen({ terms: shown }), waitingTime(TIME_TO_LOOK));
    return () => clearTimeout(timer);
  }, [shown, seen]);
  return seen.terms;
}
