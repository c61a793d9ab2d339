import { apiClient } from '@/api/apiClient';
import type { RideRating } from '@/api/records/rideRating';
import { unwrap } from '@/api/unwrap';
import { makeSure } from '@/api/makeSure';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { queryRideRatings } from '@/queries/useRideRatings';
import { hasRated } from '../../states/hasRated';

/** `evaluatorId` reviews `userId` for the ride. */
export interface ReviewParties {
  rideId: number;
  evaluatorId: number;
  /** The reviewed user. */
  userId: number;
}

interface Review extends ReviewParties, WithTranslation {
  rating: number;
  comment: string;
}

export async function leaveReviewMutation({
  rideId,
  evaluatorId,
  userId,
  rating,
  comment,
  t,
}: Review): Promise<void> {
  log('leaveReviewMutation', `Setting ride rating for ride: ${rideId}...`);
  await makeSure({
    send: async () => {
      const response = await apiClient.endpoints.rides.setRideRating({
        rideId,
        rating: { comment, rating, evaluator_id: evaluatorId, ride_id: rideId, user_id: userId },
      });
      unwrap(response, t);
    },
    isDone: async () => {
      const ratings = await queryRideRatings({ rideId, t });
      const isSame = (other: RideRating) =>
        other.rating === rating && other.comment.trim() === comment.trim();
      return hasRated(evaluatorId, ratings.filter(isSame));
    },
  });
  log('leaveReviewMutation', `Ride rating for ride: ${rideId} set successfully.`);
}
