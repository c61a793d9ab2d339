import type { DeliveryState } from '@/api/enumerations/rides';

/** Whether the carrier has yet to collect the parcel. */
export function isAwaitingPickUp(state: DeliveryState | null | undefined): boolean {
  return state === 'waiting_for_pick_up' || state === 'to_pick_up';
}
