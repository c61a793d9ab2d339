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
  /** Nothing while a published ride is changed. */
  rideType?: PublishRideType;
}

/** Stands before the wizard while the ride is on its way to the server, and tells what has become of it. */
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
          // The wizard is as it was, with the reason above its buttons.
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

/** Shows the new ride, and leaves an empty wizard behind. */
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

/** Back to where the edit was opened. */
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
