import { handOnToSheets } from '@/components/sheets/screenContexts';
import { createContext, use } from 'react';
import type { Kind } from './kinds';

interface PublishRideStackContextValue {
  kind: Kind;
  /** Whether the sender gives a move's volume, or lists what is in it. */
  knowsVolume: boolean;
  /** Nothing where the kind is settled. */
  setKind?: (kind: Kind) => void;
  setKnowsVolume: (knowsVolume: boolean) => void;
}

/** The answers on which the list of steps depends. */
export const PublishRideStackContext = handOnToSheets(
  createContext<PublishRideStackContextValue | null>(null),
);

export function usePublishRideStack(): PublishRideStackContextValue {
  const value = use(PublishRideStackContext);
  if (!value) throw new Error('[usePublishRideStack] There is no PublishRideStackContext around this.');
  return value;
}
