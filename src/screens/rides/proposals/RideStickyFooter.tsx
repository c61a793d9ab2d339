import { Button, type ButtonProps } from '@/components/buttons/Button';
import { FloatingFooter } from '@/components/page/FloatingFooter';
import { openUrl } from '@/components/page/openUrl';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { BottomModal } from '@/components/sheets/BottomModal';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useTheme } from '@/components/theme/useTheme';
import { BOOK_MEETING_URL } from '@/core/settings';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentUser } from '@/session/useCurrentUser';
import { useNavigation } from '@react-navigation/native';
import { type Ref, useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useRidePage } from '../RideContext';
import { allows } from '../states/ridePermissions';
import { getNewProposalGate } from './newProposalGate';
import { RequestIdentityDocumentsModal } from './RequestIdentityDocumentsModal';

/** The floating buttons with which a carrier makes an offer, starts a conversation or takes a slot. */
export function RideStickyFooter() {
  const { t } = useTranslation('rides', { keyPrefix: 'ride' });
  const { ride, isGone, currentUserRelationToRide } = useRidePage();
  const { spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  if (currentUserRelationToRide !== 'none' || ride.current_offer_id) return null;

  return (
    <FloatingFooter flexDirection="row" gap="s" style={{ paddingBottom: bottom + spacing.m }}>
      {allows(ride, 'offer') && !isGone ? (
        <FirstOfferButtons />
      ) : (
        <Text role="status" flex={1} color="highlighted" textAlign="center">
          {t('unavailable')}
        </Text>
      )}
    </FloatingFooter>
  );
}

function FirstOfferButtons() {
  const { t } = useTranslation('rides', { keyPrefix: 'ride.actions.default.goToProposal' });
  const navigation = useNavigation();
  const { currentUser } = useCurrentUser();
  const { ride } = useRidePage();
  const reservedForPro = useRef<BottomModalHandle>(null);
  const requestIdentityDocuments = useRef<BottomModalHandle>(null);

  const propose = (withPrice?: boolean) => {
    const gate = getNewProposalGate(currentUser, { isReservedForPro: ride.volume_only_for_pro });
    if (gate === 'reservedForPro') reservedForPro.current?.present();
    else if (gate === 'requestIdentityDocuments') requestIdentityDocuments.current?.present();
    else navigation.navigate('RideNewProposal', { rideId: ride.id, withPrice });
  };

  return (
    <>
      {ride.is_automatic ? (
        <StickyButton onPress={() => propose()}>{t('prePaid.buttonLabel')}</StickyButton>
      ) : (
        <>
          <StickyButton color="tertiary" variant="shadowed" onPress={() => propose(false)}>
            {t('withoutPrice.buttonLabel')}
          </StickyButton>
          <StickyButton onPress={() => propose(true)}>{t('withPrice.buttonLabel')}</StickyButton>
        </>
      )}
      <ReservedForProModal ref={reservedForPro} />
      <RequestIdentityDocumentsModal ref={requestIdentityDocuments} />
    </>
  );
}

function StickyButton(props: ButtonProps) {
  return <Button flex={1} variant="containedShadowed" {...props} />;
}

function ReservedForProModal({ ref }: { ref: Ref<BottomModalHandle> }) {
  const { t } = useTranslation('rides', { keyPrefix: 'ride.actions.reservedForPros' });
  return (
    <BottomModal ref={ref} name="reserved-for-pro">
      <ModalTitle>{t('title')}</ModalTitle>
      <Text textAlign="center">{t('content')}</Text>
      <Box flexDirection="row" gap="s" marginTop="l">
        {BOOK_MEETING_URL ? (
          <Button flex={1} variant="contained" onPress={() => openUrl(BOOK_MEETING_URL).catch(() => {})}>
            {t('bookMeeting')}
          </Button>
        ) : null}
        <DismissBottomModalButton flex={1} variant="contained" color="secondary">
          {t('validate')}
        </DismissBottomModalButton>
      </Box>
    </BottomModal>
  );
}
