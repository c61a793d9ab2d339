import { ActionButton } from '@/components/actions/ActionButton';
import { ActionError } from '@/components/actions/ActionError';
import { Button, type ButtonProps } from '@/components/buttons/Button';
import { BottomModal } from '@/components/sheets/BottomModal';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useBottomModal } from '@/components/sheets/useBottomModal';
import { useTranslation } from '@/i18n/useTranslation';
import { QUERIES_INVALIDATORS } from '@/queries/invalidators';
import { OfferPriceField } from '@/screens/offers/OfferPriceField';
import { useRef } from 'react';
import { FormProvider } from 'react-hook-form';
import { useDeal } from './useDeal';
import { type ProposalValues, useProposalForm } from './useProposalForm';

interface MakeOfferProposalButtonProps extends Omit<ButtonProps, 'onPress'> {
  /** Whether the user has just refused a price of the other party. */
  isCounterOffer?: boolean;
}

/** Opens a sheet that proposes a price. */
export function MakeOfferProposalButton({ isCounterOffer = false, ...props }: MakeOfferProposalButtonProps) {
  const { t } = useTranslation('conversations', {
    keyPrefix: 'conversation.content.footer.actions.makeOffer',
  });
  const sheet = useRef<BottomModalHandle>(null);
  return (
    <>
      <Button variant="contained" {...props} onPress={() => sheet.current?.present()}>
        {t('buttonLabel')}
      </Button>
      <BottomModal ref={sheet} name="make-offer-proposal">
        <ModalTitle>
          {t(`modalContents.${isCounterOffer ? 'counterOffer' : 'regularOffer'}.title`)}
        </ModalTitle>
        <MakeOfferProposalForm />
      </BottomModal>
    </>
  );
}

function MakeOfferProposalForm() {
  const { t } = useTranslation('conversations', {
    keyPrefix: 'conversation.content.footer.actions.makeOffer.modalContents.form',
  });
  const { ride, offer } = useDeal();
  const { dismiss } = useBottomModal();
  const { form, send, isTooLow, fieldProps } = useProposalForm({
    // Refetch the offer only once the sheet closes, so that the sheet does not change before.
    onDone: () => {
      dismiss();
      QUERIES_INVALIDATORS.offers.invalidateOffer({ rideId: ride.id, offerId: offer.id });
    },
  });

  return (
    <FormProvider {...form}>
      <OfferPriceField<ProposalValues> {...fieldProps} marginVertical="m" />
      <ActionError action={send} marginBottom="m" />
      <ActionButton variant="contained" action={send} disabled={isTooLow}>
        {t('buttonLabel')}
      </ActionButton>
    </FormProvider>
  );
}
