import { Loading } from '@/components/buttons/Loading';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { BottomModal } from '@/components/sheets/BottomModal';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import type { BottomModalHandle } from '@/components/sheets/types';
import { applicationStore } from '@/core/applicationStore';
import type { PublishRideType } from '@/core/store/publishingSlice';
import { useTranslation } from '@/i18n/useTranslation';
import SuccessIllustration from '@assets/illustrations/success.svg';
import { StackActions, useNavigation } from '@react-navigation/native';
import type { Ref } from 'react';
import type { SavingOutcome } from './useRidePublish';

interface PublishingRideModalProps extends SavingOutcome {
  ref: Ref<BottomModalHandle>;
  /** The type of the draft that is published. Undefined while a published ride is edited. */
  rideType?: PublishRideType;
}

/** Covers the wizard while the ride is being saved, then shows the result. */
export function PublishingRideModal({ ref, rideType, rideId, error }: PublishingRideModalProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'commons.publishingRideModal' });
  const { t: tCommons } = useTranslation('commons');
  const task = rideType ? 'publish' : 'edit';
  const state = rideId === undefined ? 'inProgress' : 'success';

  return (
    <BottomModal ref={ref} name="publishing-ride" blocked>
      {!error && (
        <Box alignItems="center" marginBottom="m" aria-hidden>
          {state === 'success' ? <SuccessIllustration /> : <Loading size="large" />}
        </Box>
      )}
      <ModalTitle>{error ? tCommons('anErrorOccurred') : t(`${task}.${state}.title`)}</ModalTitle>
      {!error && <Text textAlign="center">{t(`${task}.${state}.content`)}</Text>}
      <Box marginTop="l">
        {error && (
          // Only close the sheet: the step below shows the error above its buttons, and still has its values.
          <DismissBottomModalButton variant="contained" size="small">
            {t('actions.goBack.label')}
          </DismissBottomModalButton>
        )}
        {rideId !== undefined &&
          (rideType ? <SeeRideButton rideId={rideId} rideType={rideType} /> : <LeaveEditButton />)}
      </Box>
    </BottomModal>
  );
}

/** Opens the new ride and resets the wizard. */
function SeeRideButton({ rideId, rideType }: { rideId: number; rideType: PublishRideType }) {
  const { t } = useTranslation('rides', { keyPrefix: 'commons.publishingRideModal' });
  const navigation = useNavigation();

  const showRide = () => {
    navigation.navigate('Ride', { rideId, fromPublishRide: true });
    navigation.dispatch(StackActions.popToTop());
    applicationStore.getState().removePublishRideDraft(rideType);
  };

  return (
    <DismissBottomModalButton variant="contained" size="small" onPress={showRide}>
      {t('actions.seeRide.label')}
    </DismissBottomModalButton>
  );
}

/** Closes the edit and returns to the screen from which it was opened. */
function LeaveEditButton() {
  const { t } = useTranslation('rides', { keyPrefix: 'commons.publishingRideModal' });
  const navigation = useNavigation();
  return (
    <DismissBottomModalButton
      variant="contained"
      size="small"
      onPress={() => navigation.getParent()?.goBack()}
    >
      {t('actions.goBack.label')}
    </DismissBottomModalButton>
  );
}
