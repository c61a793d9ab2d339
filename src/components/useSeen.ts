import { waitingTime } from '@/platform/waiting-time';
import { useEffect, useState } from 'react';

/** How long the user needs to notice a change, in milliseconds. */
const TIME_TO_LOOK = 700;

/**
 * The terms that the user has had time to see. A change is returned only a moment later, because a tap may still be
 * meant for the terms before. Pass the result to `requireSeen`.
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
