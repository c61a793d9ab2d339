import type { RatingRecord } from '../store/records';
import { viewUserSummary } from './users';
import type { Viewer } from './viewer';

export function viewRating(viewer: Viewer, rating: RatingRecord) {
  return { ...rating, evaluator: viewUserSummary(viewer, viewer.store.users.require(rating.evaluator_id)) };
}
