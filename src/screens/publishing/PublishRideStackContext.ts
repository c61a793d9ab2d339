import { createRequiredContext } from '@/core/createRequiredContext';
import { handOnToSheets } from '@/components/sheets/screenContexts';
import type { Kind } from './kinds';

interface PublishRideStackContextValue {
  kind: Kind;
  /** Whether the sender of a move gives its volume or lists its objects. */
  knowsVolume: boolean;
  /** Changes the kind of the ride. Undefined while a published ride is edited, whose kind cannot change. */
  setKind?: (kind: Kind) => void;
  setKnowsVolume: (knowsVolume: boolean) => void;
}

/** The answers on which the list of steps depends. */
export const [PublishRideStackContext, usePublishRideStack] =
  createRequiredContext<PublishRideStackContextValue>('PublishRideStackContext');
handOnToSheets(PublishRideStackContext);
