import { Button, type ButtonProps } from '@/components/buttons/Button';
import { Text } from '@/components/primitives/Text';
import { BottomModal } from '@/components/sheets/BottomModal';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import { ModalIcon } from '@/components/sheets/ModalIcon';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useBottomModal } from '@/components/sheets/useBottomModal';
import { useToast } from '@/components/toast/useToast';
import { ControlledRadioButtons } from '@/forms/fields/ControlledRadioButtons';
import { useTranslation } from '@/i18n/useTranslation';
import { textMessages } from '@/platform/text-messages';
import { useCurrentUser } from '@/session/useCurrentUser';
import MessageIcon from '@assets/icons/message-text.svg';
import { zodResolver } from '@hookform/resolvers/zod';
import { type Ref, useRef } from 'react';
import { FormProvider, useForm, useFormContext } from 'react-hook-form';
import { z } from 'zod';
import { getUserDisplayName } from '@/screens/profiles/getUserDisplayName';
import { useRidePage } from '../RideContext';
import {
  getInformOfArrivalDelayLabel,
  getInformOfArrivalDelaysData,
  getInformOfArrivalModalContentTranslationKey,
  getPhoneNumber,
} from './arrivalNotice';

/** Lets the carrier announce the arrival to the contact at the next stop by text message. */
export function InformOfArrivalButton(props: Omit<ButtonProps, 'onPress' | 'children'>) {
  const { t } = useTranslation('rides', { keyPrefix: 'ride.actions.rider.informOfArrival' });
  const modal = useRef<BottomModalHandle>(null);
  return (
    <>
      <Button variant="contained" color="secondary" {...props} onPress={() => modal.current?.present()}>
        {t('buttonLabel')}
      </Button>
      <InformOfArrivalModal ref={modal} />
    </>
  );
}

function InformOfArrivalModal({ ref }: { ref: Ref<BottomModalHandle> }) {
  const { t } = useTranslation('rides', { keyPrefix: 'ride.actions.rider.informOfArrival.modalContents' });
  const { ride, deliveryInfos } = useRidePage();
  const contentKey = getInformOfArrivalModalContentTranslationKey(ride.delivery_state);

  return (
    <BottomModal ref={ref} name={`inform-of-arrival-${ride.id}`} scrollable snapPoints={['85%']}>
      <ModalIcon icon={MessageIcon} />
      <ModalTitle>{t('title')}</ModalTitle>
      {contentKey && (
        <Text textAlign="center" marginBottom="l">
          {t(`contents.${contentKey}`)}
        </Text>
      )}
      <InformOfArrivalForm phoneNumber={getPhoneNumber(ride.delivery_state, deliveryInfos)} />
      <DismissBottomModalButton marginTop="s">{t('cancel', { ns: 'commons' })}</DismissBottomModalButton>
    </BottomModal>
  );
}

/** `delay` is in minutes. */
const informOfArrivalFormValidationSchema = z.object({ delay: z.number() });

type ArrivalNotice = z.infer<typeof informOfArrivalFormValidationSchema>;

interface InformOfArrivalFormProps {
  phoneNumber: string | null | undefined;
}

function InformOfArrivalForm({ phoneNumber }: InformOfArrivalFormProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'ride.actions.rider.informOfArrival.modalContents' });
  const form = useForm<ArrivalNotice>({ resolver: zodResolver(informOfArrivalFormValidationSchema) });
  return (
    <FormProvider {...form}>
      <ControlledRadioButtons<ArrivalNotice>
        controllerName="delay"
        aria-label={t('title')}
        variant="row"
        items={getInformOfArrivalDelaysData()}
        isNumber
      />
      <SendArrivalNotificationButton phoneNumber={phoneNumber} />
    </FormProvider>
  );
}

/** Opens the phone's app for text messages with the text prefilled. */
function SendArrivalNotificationButton({ phoneNumber }: InformOfArrivalFormProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'ride.actions.rider.informOfArrival.modalContents' });
  const { handleSubmit } = useFormContext<ArrivalNotice>();
  const { currentUser } = useCurrentUser();
  const { showToast } = useToast();
  const { dismiss } = useBottomModal();

  const send = async ({ delay }: ArrivalNotice) => {
    if (!phoneNumber) return showToast({ type: 'error', title: t('noPhoneNumber') });
    if (!(await textMessages.areAvailable())) {
      return showToast({ type: 'error', title: t('noDefaultSMSApp') });
    }
    const name = currentUser?.firstname || getUserDisplayName({ user: currentUser });
    const text = t('sendSMS', { delay: getInformOfArrivalDelayLabel(delay), name });
    try {
      await textMessages.compose({ recipient: phoneNumber, text });
    } catch {
      // Keep the sheet open for another try. Do not report the error, which may contain the phone number.
      return;
    }
    dismiss();
  };

  return (
    <Button variant="contained" marginTop="l" onPress={() => handleSubmit(send)()}>
      {t('button.label')}
    </Button>
  );
}
