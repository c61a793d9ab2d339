import { createRequiredContext } from '@/core/createRequiredContext';
import { handOnToSheets } from '@/components/sheets/screenContexts';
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
export const [PublishRideStackContext, usePublishRideStack] =
  createRequiredContext<PublishRideStackContextValue>('PublishRideStackContext');
handOnToSheets(PublishRideStackContext);
