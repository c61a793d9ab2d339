import { apiClient } from '@/api/apiClient';
import { getErrorFromResponse } from '@/api/getErrorFromResponse';
import { log } from '@/core/log';
import type { WithTranslation } from '@/i18n/types';
import { queryRideRatings } from '@/queries/useRideRatings';
import { hasRated } from '../../actions/hasRated';
import { sendOnce } from '@/components/actions/sendOnce';

/** Who rates whom for which ride. */
export interface ReviewParties {
  rideId: number;
  evaluatorId: number;
  /** The one who is rated. */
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
  await sendOnce({
    name: `review ${rideId} ${evaluatorId}`,
    send: async () => {
      const response = await apiClient.endpoints.rides.setRideRating({
        rideId,
        rating: { comment, rating, evaluator_id: evaluatorId, ride_id: rideId, user_id: userId },
      });
      if (!response.ok) throw getErrorFromResponse(response, t);
    },
    hasArrived: async () => hasRated(evaluatorId, await queryRideRatings({ rideId, t })),
  });
  log('leaveReviewMutation', `Ride rating for ride: ${rideId} set successfully.`);
}
