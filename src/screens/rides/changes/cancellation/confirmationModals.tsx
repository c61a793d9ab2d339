import type { CancellationReason } from '@/api/records/offerCancellation';
import { ActionButton } from '@/components/actions/ActionButton';
import { ActionError } from '@/components/actions/ActionError';
import { Button } from '@/components/buttons/Button';
import { OpenBrowserLink } from '@/components/page/OpenBrowserLink';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { BottomModal } from '@/components/sheets/BottomModal';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import type { BottomModalHandle } from '@/components/sheets/types';
import { PUBLIC_SITE_URL } from '@/core/settings';
import { useTranslation } from '@/i18n/useTranslation';
import { ChangedTermsError } from '@/queries/requireSeen';
import { type Ref, useRef } from 'react';
import {
  type ConfirmationSheet,
  getCanBeContested,
  getPrePaidCancellationTranslationKey,
  getRefundAmount,
  getRideOutcome,
} from './cancellationRules';
import { useValidateCancellation } from './useValidateCancellation';

const TERMS_OF_SERVICES_URL = `${PUBLIC_SITE_URL}/cgu`;

export interface Booking {
  rideId: number;
  offerId: number;
  isRideOwner: boolean;
}

interface CancellationModalProps {
  ref: Ref<BottomModalHandle>;
  reason: CancellationReason;
  booking: Booking;
}

/** The translation key of each sheet's texts. */
function getTexts(sheet: ConfirmationSheet, reason: CancellationReason) {
  if (sheet === 'rider-cancellation') return 'riderCancellationModal';
  if (sheet === 'remove-ride') return reason.is_late ? 'removeLateRideModal' : 'removeRideModal';
  if (sheet === 'confirm-refund') return 'refundRideConfirmationModal';
  if (sheet === 'confirm-republish') return 'republishRideConfirmationModal';
  return getPrePaidCancellationTranslationKey(reason);
}

/** Explains what happens to the ride and the money, and cancels the delivery. */
export function ConfirmCancellationModal({
  ref,
  sheet,
  reason,
  booking,
}: CancellationModalProps & { sheet: ConfirmationSheet }) {
  const { t } = useTranslation('rides', { keyPrefix: 'ride.actions.commons.cancelDelivery' });
  const { rideId, offerId, isRideOwner } = booking;
  const outcome = getRideOutcome(sheet, reason);
  const cancel = useValidateCancellation({ rideId, offerId, reason, ...outcome });
  const texts = getTexts(sheet, reason);
  const canBeContested = sheet === 'rider-cancellation' && getCanBeContested(reason);

  return (
    <BottomModal ref={ref} name={sheet}>
      <ModalTitle>{t(`${texts}.title`)}</ModalTitle>
      <Text textAlign="center">
        {t(`${texts}.description`, { refundAmount: getRefundAmount({ isRideOwner, reason }) })}
      </Text>
      {canBeContested && (
        <Text textAlign="center" marginTop="s">
          {t('riderCancellationModal.canBeContested')}
        </Text>
      )}
      {isRideOwner && !outcome.republishRide && <TermsOfServiceAnchor marginTop="s" />}
      <ActionError action={cancel} marginTop="m">
        {(error) =>
          error instanceof ChangedTermsError
            ? error.message
            : t(`${texts === 'removeLateRideModal' ? 'removeRideModal' : texts}.error`)
        }
      </ActionError>
      <Box flexDirection="row" gap="s" marginTop="l">
        {sheet === 'confirm-republish' && (
          <DismissBottomModalButton flex={1}>
            {t('republishRideConfirmationModal.cancelCta')}
          </DismissBottomModalButton>
        )}
        <ActionButton action={cancel} variant="contained" flex={1}>
          {t(`${texts}.confirmCta`)}
        </ActionButton>
      </Box>
    </BottomModal>
  );
}

function TermsOfServiceAnchor(props: { marginTop: 's' }) {
  const { t } = useTranslation('rides', { keyPrefix: 'ride.actions.commons.cancelDelivery' });
  return (
    <OpenBrowserLink url={TERMS_OF_SERVICES_URL} textAlign="center" {...props}>
      {t('termsOfServiceAnchor')}
    </OpenBrowserLink>
  );
}

/** Lets the owner choose between republishing the ride and a refund. */
export function RepublishOrRefundRideModal({ ref, ...cancellation }: CancellationModalProps) {
  const { t } = useTranslation('rides', {
    keyPrefix: 'ride.actions.commons.cancelDelivery.republishOrRefundRideModal',
  });
  const republishModal = useRef<BottomModalHandle>(null);
  const refundModal = useRef<BottomModalHandle>(null);
  return (
    <BottomModal ref={ref} name="republish-or-refund">
      <ModalTitle>{t('title')}</ModalTitle>
      <Text textAlign="center">{t('description')}</Text>
      <Text textAlign="center" textDecorationLine="underline" marginVertical="s">
        {t('prompt')}
      </Text>
      <Text>{t('choice1')}</Text>
      <Text marginTop="s">{t('choice2')}</Text>
      <Button variant="contained" marginTop="l" onPress={() => republishModal.current?.present()}>
        {t('republishCta')}
      </Button>
      <Button
        variant="contained"
        color="secondary"
        marginTop="s"
        onPress={() => refundModal.current?.present()}
      >
        {t('refundCta')}
      </Button>
      <ConfirmCancellationModal ref={republishModal} sheet="confirm-republish" {...cancellation} />
      <ConfirmCancellationModal ref={refundModal} sheet="confirm-refund" {...cancellation} />
    </BottomModal>
  );
}
