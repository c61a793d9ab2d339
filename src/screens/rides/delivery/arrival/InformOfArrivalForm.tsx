import { Button } from '@/components/buttons/Button';
import { useBottomModal } from '@/components/sheets/useBottomModal';
import { useToast } from '@/components/toast/useToast';
import { ControlledRadioButtons } from '@/forms/fields/ControlledRadioButtons';
import { useTranslation } from '@/i18n/useTranslation';
import { textMessages } from '@/platform/text-messages';
import { useCurrentUser } from '@/session/useCurrentUser';
import { zodResolver } from '@hookform/resolvers/zod';
import { FormProvider, useForm, useFormContext } from 'react-hook-form';
import { z } from 'zod';
import { getUserDisplayName } from '../../relation/getUserDisplayName';
import { getInformOfArrivalDelayLabel, getInformOfArrivalDelaysData } from './arrivalNotice';

/** Minutes. */
export const informOfArrivalFormValidationSchema = z.object({ delay: z.number() });

type ArrivalNotice = z.infer<typeof informOfArrivalFormValidationSchema>;

interface InformOfArrivalFormProps {
  phoneNumber: string | null | undefined;
}

export function InformOfArrivalForm({ phoneNumber }: InformOfArrivalFormProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'ride.actions.rider.informOfArrival.modalContents' });
  const form = useForm<ArrivalNotice>({ resolver: zodResolver(informOfArrivalFormValidationSchema) });
  return (
    <FormProvider {...form}>
      <ControlledRadioButtons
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

/** Hands the notice to the phone's own text messages, where the carrier sends it. */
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
      // The sheet stays for another try; the error may name the number.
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
