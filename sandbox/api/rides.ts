import { notEntitled } from '../refusals';
import type { RideRecord } from '../store/records';
import { simplify } from '../texts';
import { viewRide } from '../views/rides';
import { operation, type PersonCall } from './operation';
import { takePage } from './paging';

export const rideOperations = [
  operation('GET /rides/mine', 'U', (call) => {
    const states = [...call.query.getAll('state[]'), ...call.query.getAll('state')];
    const rides = findOwnRides(call)
      .filter(({ state }) => states.length === 0 || states.includes(state))
      .sort((a, b) => b.created_at.localeCompare(a.created_at));
    return {
      rides: takePage(rides, call.query).map((ride) => viewRide(call.viewer, ride)),
      total_count: rides.length,
    };
  }),

  operation('GET /rides/summary', 'U', (call) => {
    const counts: Partial<Record<RideRecord['state'], number>> = {};
    for (const { state } of findOwnRides(call)) counts[state] = (counts[state] ?? 0) + 1;
    return counts;
  }),

  operation('GET /rides/:rideId', 'U', ({ store, user, viewer, params }) => {
    const ride = store.rides.require(Number(params.rideId));
    const isHidden = ride.state === 'moderated' || ride.state === 'api_pending';
    if (isHidden && ride.owner_id !== user.id) throw notEntitled();
    return viewRide(viewer, ride);
  }),
];

/** The caller's rides whose title, towns or id hold the text that is searched. */
function findOwnRides({ store, user, query }: PersonCall): RideRecord[] {
  const search = simplify(query.get('search')?.trim() ?? '');
  return store.rides.filter(
    ({ id, owner_id, title, from, to }) =>
      owner_id === user.id && simplify(`${title} ${from.city} ${to.city} ${id}`).includes(search),
  );
}
