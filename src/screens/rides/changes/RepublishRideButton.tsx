import type { Ride } from '@/api/records/ride';
import { ActionButton } from '@/components/actions/ActionButton';
import { ActionError } from '@/components/actions/ActionError';
import { useServerAction } from '@/components/actions/useServerAction';
import { Button, type ButtonProps } from '@/components/buttons/Button';
import { Calendar } from '@/components/calendar/Calendar';
import {
  type DatesRange,
  handleDatesRangeSelection,
  useCalendarSelectedDaysFromRange,
} from '@/components/calendar/datesRange';
import { useItemState } from '@/components/actions/itemMemory';
import { Text } from '@/components/primitives/Text';
import { BottomModal } from '@/components/sheets/BottomModal';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import { GenericConfirmModal } from '@/components/sheets/GenericConfirmModal';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useToast } from '@/components/toast/useToast';
import { useTranslation } from '@/i18n/useTranslation';
import { QUERIES_INVALIDATORS } from '@/queries/invalidators';
import RepublishIcon from '@assets/icons/republish.svg';
import { type Ref, useRef } from 'react';
import { republishRide } from './republishRide';

const ICON_SIZE = 18;

type RepublishedRide = Pick<Ride, 'id' | 'state' | 'is_automatic'>;

interface RepublishRideButtonProps extends Omit<ButtonProps, 'onPress'> {
  /** The ride to publish again, which is expired or on standby. */
  ride: RepublishedRide;
  displayIcon?: boolean;
}

/** Lets owners bring a ride back online. */
export function RepublishRideButton({
  ride,
  displayIcon = false,
  children,
  ...props
}: RepublishRideButtonProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'republishRideButton' });
  const modal = useRef<BottomModalHandle>(null);
  // Ask for no new dates if the ride is on standby, whose dates are still valid, or prepaid, which has slots instead.
  const keepsDates = ride.state === 'standby' || ride.is_automatic;
  const Modal = keepsDates ? RepublishStandbyRideModal : RepublishRideModal;
  return (
    <>
      <Button
        variant="contained"
        startIcon={displayIcon ? RepublishIcon : undefined}
        startIconWidth={ICON_SIZE}
        startIconHeight={ICON_SIZE}
        {...props}
        onPress={() => modal.current?.present()}
      >
        {children || t('label')}
      </Button>
      <Modal ref={modal} ride={ride} />
    </>
  );
}

interface RepublishModalProps {
  ref: Ref<BottomModalHandle>;
  ride: RepublishedRide;
}

function RepublishStandbyRideModal({ ref, ride }: RepublishModalProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'republishRideButton.modalContents' });
  const republish = useRepublish(ride);
  return (
    <GenericConfirmModal
      ref={ref}
      name={`republish-standby-ride-${ride.id}`}
      action={republish}
      title={t('title')}
      content={t('standbyContent')}
      confirmLabel={t('actions.confirmRepublish.label')}
      cancelLabel={t('actions.cancel.label')}
    />
  );
}

/** Asks for a new pick-up window. */
function RepublishRideModal({ ref, ride }: RepublishModalProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'republishRideButton.modalContents' });
  const [range, setRange] = useItemState<DatesRange>('republishing days', null);
  const selectedDays = useCalendarSelectedDaysFromRange({ range });
  const republish = useRepublish(ride, range);
  return (
    <BottomModal ref={ref} name={`republish-ride-${ride.id}`} scrollable snapPoints={['90%']}>
      <ModalTitle>{t('title')}</ModalTitle>
      <Text textAlign="center" marginBottom="m">
        {t('content')}
      </Text>
      <Calendar
        selectedDays={selectedDays}
        onDaySelect={(date) => handleDatesRangeSelection({ date, range, setRange })}
      />
      <ActionError action={republish} marginTop="m" />
      <ActionButton action={republish} variant="contained" marginTop="l" disabled={selectedDays.length === 0}>
        {t('actions.confirmRepublish.label')}
      </ActionButton>
      <DismissBottomModalButton marginTop="s">{t('actions.cancel.label')}</DismissBottomModalButton>
    </BottomModal>
  );
}

function useRepublish(ride: RepublishedRide, range: DatesRange = null) {
  const { t } = useTranslation();
  const { t: tConfirm } = useTranslation('commons', {
    keyPrefix: 'republishRideButton.modalContents.actions.confirmRepublish',
  });
  const { showToast } = useToast();
  return useServerAction({
    action: () => republishRide({ ride, range, t }),
    onDone: ({ result: { hasWindow }, closeSheets }) => {
      closeSheets();
      showToast({
        type: 'success',
        title: tConfirm('success'),
        subTitle: hasWindow ? undefined : tConfirm('otherDates'),
      });
      QUERIES_INVALIDATORS.rides.invalidateRide({ rideId: ride.id });
    },
  });
}
