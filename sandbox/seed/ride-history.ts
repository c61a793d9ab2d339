import type { RideEvent, RideRecord, RideState } from '../store/records';

const PUBLISHED: RideEvent[] = ['published'];
const PICKED_UP: RideEvent[] = ['picked_up'];
const HISTORIES: Partial<Record<RideState, RideEvent[]>> = {
  api_pending: [],
  in_progress: ['published', 'in_progress'],
  completed: ['published', 'in_progress', 'picked_up', 'completed'],
  removed: ['published', 'removed'],
};

/** The tracking events that lead to the ride's state, spread evenly from its publication until now. */
export function createHistory(
  { state, delivery_state, created_at }: RideRecord,
  now: number,
): RideRecord['history'] {
  const names = [...(HISTORIES[state] ?? PUBLISHED), ...(delivery_state === 'picked_up' ? PICKED_UP : [])];
  const start = new Date(created_at).getTime();
  return names.map((event_name, index) => ({
    event_name,
    event_date: new Date(start + (index * (now - start)) / names.length).toISOString(),
  }));
}
