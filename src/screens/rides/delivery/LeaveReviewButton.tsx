import { Button, type ButtonProps } from '@/components/buttons/Button';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useTranslation } from '@/i18n/useTranslation';
import type { Expected } from '@/queries/queryOptions';
import { useRef } from 'react';
import type { ReviewParties } from './review/leaveReviewMutation';
import { LeaveReviewModal } from './review/LeaveReviewModal';

interface LeaveReviewButtonProps
  extends Omit<ButtonProps, 'onPress' | 'children'>, Expected<Omit<ReviewParties, 'rideId'>> {
  /** The id of the completed ride to review. */
  rideId: number;
}

/** Lets one party of a delivery review the other. */
export function LeaveReviewButton({ rideId, evaluatorId, userId, ...props }: LeaveReviewButtonProps) {
  const { t } = useTranslation();
  const modal = useRef<BottomModalHandle>(null);
  if (!evaluatorId || !userId) return null;

  return (
    <>
      <Button variant="contained" {...props} onPress={() => modal.current?.present()}>
        {t('leaveReview.buttonLabel')}
      </Button>
      <LeaveReviewModal
        ref={modal}
        rideId={rideId}
        evaluatorId={evaluatorId}
        userId={userId}
        displayUserAndRideInfos
      />
    </>
  );
}
