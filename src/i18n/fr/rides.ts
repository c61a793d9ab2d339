import { book } from './rides/book';
import { checkout } from './rides/checkout';
import { commons } from './rides/commons';
import { editRide } from './rides/editRide';
import { proposalsAndMatchingRoutes } from './rides/proposalsAndMatchingRoutes';
import { publish } from './rides/publish';
import { ride } from './rides/ride';
import { rideNewProposal } from './rides/rideNewProposal';
import { userRelatedRides } from './rides/userRelatedRides';

/** The texts about rides. This table is the largest, so each of its groups has a file of its own. */
export const rides = {
  commons,
  userRelatedRides,
  ride,
  publish,
  book,
  proposalsAndMatchingRoutes,
  rideNewProposal,
  checkout,
  editRide,
};
