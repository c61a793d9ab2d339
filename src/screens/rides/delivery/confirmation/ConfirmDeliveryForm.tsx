import { getErrorMessage } from '@/api/getErrorFromResponse';
import { ActionButton } from '@/components/actions/ActionButton';
import { ActionError } from '@/components/actions/ActionError';
import type { ServerAction } from '@/components/actions/useServerAction';
import { Button } from '@/components/buttons/Button';
import { useGoToConversationHandlers } from '@/components/navigation/GoToConversationButton';
import { Text } from '@/components/primitives/Text';
import { useBottomModal } from '@/components/sheets/useBottomModal';
import { FONTS_SIZES } from '@/components/theme/fonts';
import { useCopyText } from '@/components/toast/useCopyText';
import { ControlledTextField } from '@/forms/fields/ControlledTextField';
import { getNumberSchema } from '@/forms/schemas/rules';
import { useFormAction } from '@/forms/useFormAction';
import { useTranslation } from '@/i18n/useTranslation';
import { zodResolver } from '@hookform/resolvers/zod';
import { FormProvider, useForm } from 'react-hook-form';
import { z } from 'zod';
import { canSendMessage } from '../../states/canSendMessage';
import { confirmDeliveryMutation } from './confirmations';
import { useConfirmedDelivery, useFinishConfirmation } from './ConfirmPickUpDeliveryModalContext';

/**
 * Requires the code from carriers, not from owners. Codes are sent as numbers, which is how the server compares them.
 */
export const confirmDeliverySchema = z.discriminatedUnion('isOwner', [
  z.object({ isOwner: z.literal(true), code: z.int().nullish() }),
  z.object({ isOwner: z.literal(false), code: getNumberSchema().pipe(z.int()) }),
]);

type ConfirmDeliveryValues = z.input<typeof confirmDeliverySchema>;

export function ConfirmDeliveryForm() {
  const { t } = useTranslation('commons', { keyPrefix: 'confirmPickUpDeliveryModal.delivery' });
  const { isOwner, ride, offer } = useConfirmedDelivery();
  const finish = useFinishConfirmation();
  const form = useForm<ConfirmDeliveryValues, unknown, z.output<typeof confirmDeliverySchema>>({
    resolver: zodResolver(confirmDeliverySchema),
    defaultValues: { isOwner },
    reValidateMode: 'onSubmit',
  });
  const confirm = useFormAction({
    form,
    action: (values) =>
      confirmDeliveryMutation({
        t,
        rideId: ride.id,
        offerId: offer.id,
        deliveryConfirmationCode: values.isOwner ? undefined : values.code,
      }),
    onDone: () =>
      finish(
        t(
          isOwner
            ? 'owner.actions.confirmDeliveryButton.toastSuccess'
            : 'rider.actions.confirmDeliveryButton.toastSuccess',
        ),
      ),
    // Show the error at the field for the code, or in a toast to owners, who have no such field.
    onFailed: isOwner
      ? undefined
      : ({ error }) => form.setError('code', { message: getErrorMessage(error, t) }),
  });

  return (
    <FormProvider {...form}>
      {isOwner ? (
        <>
          <Code />
          <SendCodeToRiderButton />
          <ActionError action={confirm} marginTop="m" />
        </>
      ) : (
        <CodeField confirm={confirm} />
      )}
      <ActionButton action={confirm} variant="contained" marginTop="m">
        {t(
          isOwner ? 'owner.actions.confirmDeliveryButton.label' : 'rider.actions.confirmDeliveryButton.label',
        )}
      </ActionButton>
    </FormProvider>
  );
}

const CODE_LETTER_SPACING = 10;

function Code() {
  const { ride } = useConfirmedDelivery();
  return (
    <Text
      variant="heading1"
      color="primary"
      textAlign="center"
      marginBottom="l"
      style={{
        fontSize: FONTS_SIZES.confirmDeliveryCode,
        lineHeight: FONTS_SIZES.confirmDeliveryCode,
        letterSpacing: CODE_LETTER_SPACING,
      }}
    >
      {ride.delivery_confirmation_code}
    </Text>
  );
}

function CodeField({ confirm }: { confirm: ServerAction }) {
  const { t } = useTranslation('commons', {
    keyPrefix: 'confirmPickUpDeliveryModal.delivery.rider.form.fields.code',
  });
  return (
    <ControlledTextField<ConfirmDeliveryValues>
      controllerName="code"
      label={t('label')}
      // Keep the text as typed: as a number, "0012" would lose its zeros.
      isNumberButValueIsString
      textFieldProps={{
        textInputProps: {
          placeholder: t('placeholder'),
          isInBottomModal: true,
          onSubmitEditing: () => void confirm.run(),
        },
      }}
    />
  );
}

/** Prefills the code in the conversation with the carrier, or copies it if the ride has no conversation. */
function SendCodeToRiderButton() {
  const { t } = useTranslation('commons', {
    keyPrefix: 'confirmPickUpDeliveryModal.delivery.owner.actions.sendCodeToRiderButton',
  });
  const { ride, offer } = useConfirmedDelivery();
  const { dismiss } = useBottomModal();
  const copyText = useCopyText();
  const code = ride.delivery_confirmation_code ?? '';
  const { onPress: goToConversation } = useGoToConversationHandlers({
    rideId: ride.id,
    conversationId: offer.conversation_id,
    initialMessage: t('message', { code }),
  });

  const sendCode = () => {
    if (!canSendMessage(ride)) {
      return copyText(code, { type: 'success', title: t('copied') });
    }
    dismiss();
    return goToConversation();
  };

  return (
    <Button variant="contained" color="secondary" onPress={sendCode}>
      {t('label')}
    </Button>
  );
}
