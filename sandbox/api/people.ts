import { findRideToRate } from '../rules/ratings';
import { viewRating } from '../views/ratings';
import { viewPublicProfile } from '../views/users';
import { operation } from './operation';
import { takePage } from './paging';

export const peopleOperations = [
  operation('GET /users/:userId/public_profile', 'U', ({ store, viewer, params }) =>
    viewPublicProfile(viewer, store.users.require(Number(params.userId))),
  ),

  operation('GET /users/:userId/ratings', 'U', ({ store, viewer, params, query }) => {
    const user = store.users.require(Number(params.userId));
    const ratings = store.ratings
      .filter(({ user_id }) => user_id === user.id)
      .sort((a, b) => b.created_at.localeCompare(a.created_at));
    return {
      ratings: takePage(ratings, query).map((rating) => viewRating(viewer, rating)),
      total_count: ratings.length,
    };
  }),

  operation('GET /users/last_completed_order_with_no_rating', 'U', ({ store, user }) => {
    return findRideToRate(store, user.id) ?? {};
  }),
];
