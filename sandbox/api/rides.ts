import { notEntitled, notFound } from '../refusals';
import type { RideRecord } from '../store/records';
import { viewRide } from '../views/rides';
import { operation, type PersonCall } from './operation';
import { takePage } from './paging';
import { countStates, isSearched, takeStates } from './ride-lists';

export const rideOperations = [
  operation('GET /rides/mine', 'U', (call) => {
    const rides = takeStates(findOwnRides(call), call.query);
    return {
      rides: takePage(rides, call.query).map((ride) => viewRide(call.viewer, ride)),
      total_count: rides.length,
    };
  }),

  operation('GET /rides/summary', 'U', (call) => countStates(findOwnRides(call))),

  operation('GET /rides/:rideId', 'U', ({ store, user, viewer, params }) => {
    const ride = store.rides.require(Number(params.rideId));
    const isHidden = ride.state === 'moderated' || ride.state === 'api_pending';
    const isStranger =
      ride.owner_id !== user.id &&
      !store.offers.find(({ ride_id, user_id }) => ride_id === ride.id && user_id === user.id);
    if (isHidden && isStranger) throw notEntitled();
    return viewRide(viewer, ride);
  }),

  operation('GET /rides/seller_tracking/:number', 'U', ({ store, user, params }) => {
    const ride = store.rides.find(({ seller_tracking }) => seller_tracking === params.number);
    if (!ride) throw notFound();
    if (ride.owner_id !== user.id) throw notEntitled();
    return { historic: ride.history };
  }),
];

function findOwnRides({ store, user, query }: PersonCall): RideRecord[] {
  return store.rides.filter((ride) => ride.owner_id === user.id && isSearched(ride, query));
}
