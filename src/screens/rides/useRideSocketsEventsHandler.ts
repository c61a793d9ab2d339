import { useSocketEventsListener } from '@/queries/realtime/useSocketEventsListener';

interface RefetchOptions {
  cancelRefetch: boolean;
}

type Refetch = (options: RefetchOptions) => Promise<unknown>;

interface RideSocketsEvents {
  rideId: number;
  offerId: number | null | undefined;
  refetchRide: Refetch;
  refetchOffer: Refetch;
  /** Only while carriers may write to the viewer. */
  refetchInfiniteRideConversations: Refetch | undefined;
}

/** Reads anew what the server says has changed: what is on its way may be from before the change. */
export function useRideSocketsEventsHandler({
  rideId,
  offerId,
  refetchRide,
  refetchOffer,
  refetchInfiniteRideConversations,
}: RideSocketsEvents): void {
  useSocketEventsListener({
    callbacks: {
      'ride-state-changed': async ({ id }) => {
        if (id === rideId) await refetchRide({ cancelRefetch: true });
      },
      'offer-state-changed': async ({ id }) => {
        if (id === offerId) await refetchOffer({ cancelRefetch: true });
      },
      'new-conversation': async () => {
        await refetchInfiniteRideConversations?.({ cancelRefetch: true });
      },
    },
  });
}
