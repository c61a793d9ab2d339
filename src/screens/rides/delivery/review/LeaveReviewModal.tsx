import { Loading } from '@/components/buttons/Loading';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { BottomModal } from '@/components/sheets/BottomModal';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useTranslation } from '@/i18n/useTranslation';
import { useHasFirstTryEnded } from '@/queries/mergedFetchStates';
import { usePublicProfile } from '@/queries/usePublicProfile';
import { useRideDeliveryInfos } from '@/queries/useRideDeliveryInfos';
import type { Ref } from 'react';
import { LeaveReviewForm } from './LeaveReviewForm';
import type { ReviewParties } from './leaveReviewMutation';

interface LeaveReviewModalProps extends ReviewParties {
  ref?: Ref<BottomModalHandle>;
  /** Shows the name of the reviewed user and the two towns. */
  displayUserAndRideInfos?: boolean;
  onPresent?: () => void;
  onDismiss?: () => void;
}

export function LeaveReviewModal({
  ref,
  displayUserAndRideInfos = false,
  onPresent,
  onDismiss,
  ...parties
}: LeaveReviewModalProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'leaveReview.modalContents' });
  const { rideId, evaluatorId, userId } = parties;
  // Fetch when the button renders, so that the sheet opens with its data.
  const options = { enabled: displayUserAndRideInfos };
  const placesQuery = useRideDeliveryInfos({ rideId, options });
  const profileQuery = usePublicProfile({ userId, options });
  const isReady = useHasFirstTryEnded(placesQuery, profileQuery);
  const places = placesQuery.data;

  return (
    <BottomModal
      ref={ref}
      name={`leave-review-${rideId}-${evaluatorId}-${userId}`}
      onPresent={onPresent}
      onDismiss={onDismiss}
    >
      {isReady ? (
        <>
          <ModalTitle variant={displayUserAndRideInfos ? 'heading2' : undefined}>
            {displayUserAndRideInfos
              ? t('title.withUser', { nickname: profileQuery.data?.user.nickname ?? '' })
              : t('title.default')}
          </ModalTitle>
          {displayUserAndRideInfos && places && (
            <Text color="highlighted" textAlign="center" marginBottom="m">
              {t('locations', {
                from: joinPlace(places.from_city, places.from_postal_code),
                to: joinPlace(places.to_city, places.to_postal_code),
              })}
            </Text>
          )}
          <LeaveReviewForm {...parties} />
        </>
      ) : (
        <Box padding="l">
          <Loading />
        </Box>
      )}
    </BottomModal>
  );
}

function joinPlace(...parts: (string | null | undefined)[]): string {
  return parts.filter(Boolean).join(', ');
}
