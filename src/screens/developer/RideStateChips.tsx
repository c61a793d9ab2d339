import type { Offer } from '@/api/records/offer';
import type { Ride } from '@/api/records/ride';
import { RideState } from '@/components/rides/status/RideState';
import { useCurrentUser } from '@/session/useCurrentUser';

const STATES: { ride: Partial<Ride>; offer?: Partial<Offer> }[] = [
  { ride: { state: 'published' } },
  { ride: { state: 'in_progress', delivery_state: 'waiting_for_pick_up' } },
  { ride: { state: 'api_pending' } },
  { ride: { state: 'in_progress' }, offer: { state: 'pending_cancelled' } },
  { ride: { state: 'completed' } },
];

/** Rides of the current user; the chip reads no more of a ride than this. */
export function RideStateChips() {
  const { currentUser } = useCurrentUser();
  return STATES.map(({ ride, offer }, index) => (
    <RideState
      key={index}
      ride={{ owner_id: currentUser?.id, ...ride } as Ride}
      offer={offer as Offer | undefined}
      marginRight="s"
      marginBottom="s"
    />
  ));
}
