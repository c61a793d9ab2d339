import { ActionButton } from '@/components/actions/ActionButton';
import { Button, type ButtonProps } from '@/components/buttons/Button';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { logRideEvent } from '@/components/rides/logRideEvent';
import { BottomModal } from '@/components/sheets/BottomModal';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useBottomModal } from '@/components/sheets/useBottomModal';
import { AnalyticsEventType } from '@/core/analytics';
import { useTranslation } from '@/i18n/useTranslation';
import { QUERIES_MANIPULATORS } from '@/queries/editors/manipulators';
import { invalidate } from '@/queries/invalidate';
import { QUERIES_INVALIDATORS } from '@/queries/invalidators';
import { USE_RIDE_OFFER_QUERY_KEY } from '@/queries/useRideOffer';
import { OfferPriceField } from '@/screens/offers/OfferPriceField';
import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useRef, useState } from 'react';
import { FormProvider } from 'react-hook-form';
import { RiderPrice } from './RiderPrice';
import { useDeal } from './useDeal';
import { type ProposalValues, useProposalForm } from './useProposalForm';
import { useRequireSeenPrice } from './useRequireSeenPrice';

function useBookRiderTexts() {
  return useTranslation('conversations', { keyPrefix: 'conversation.content.footer.actions.bookRider' });
}

/** Opens a sheet that asks for a confirmation, and for a price if the offer has none, before the booking starts. */
export function BookRiderButton(props: Omit<ButtonProps, 'onPress'>) {
  const { t } = useBookRiderTexts();
  const { ride, offer } = useDeal();
  const sheet = useRef<BottomModalHandle>(null);
  return (
    <>
      <Button variant="contained" {...props} onPress={() => sheet.current?.present()}>
        {t('buttonLabel')}
      </Button>
      <BottomModal ref={sheet} name={`book-rider-${ride.id}-${offer.id}`}>
        <BookRiderContent />
      </BottomModal>
    </>
  );
}

function BookRiderContent() {
  const { t } = useBookRiderTexts();
  const { offer } = useDeal();
  // Keep the price form until the sheet closes: sending a price changes the state of the offer.
  const [isWithoutPrice] = useState(offer.state === 'without_price');
  return (
    <>
      <ModalTitle>{t('modalContents.title')}</ModalTitle>
      <Text textAlign="center" marginBottom="l">
        {t(`modalContents.content.${isWithoutPrice ? 'withoutPrice' : 'default'}`)}
      </Text>
      {isWithoutPrice ? <WithoutPriceForm /> : <WithExistingPriceActions />}
    </>
  );
}

function useStartBooking() {
  const { ride, offer } = useDeal();
  const navigation = useNavigation();
  return (price: number) => {
    logRideEvent(AnalyticsEventType.TransactionCreation, ride, price);
    navigation.navigate('BookRideStack', { rideId: ride.id, offerId: offer.id });
  };
}

function WithExistingPriceActions() {
  const { t } = useBookRiderTexts();
  const { offer } = useDeal();
  const startBooking = useStartBooking();
  return (
    <Actions>
      <DismissBottomModalButton variant="contained" onPress={() => startBooking(offer.price)}>
        {t('modalContents.actions.confirm')}
      </DismissBottomModalButton>
    </Actions>
  );
}

function WithoutPriceForm() {
  const { t } = useBookRiderTexts();
  const { ride, offer, offerProposals } = useDeal();
  // Keep the proposals from when the sheet opened. The sheet covers later ones, so the owner has not seen these.
  const [seen] = useState(offerProposals);
  const startBooking = useStartBooking();
  const { dismiss } = useBottomModal();
  const ids = { rideId: ride.id, offerId: offer.id };
  const { form, send, price, isTooLow, fieldProps } = useProposalForm({
    // Refuse if the carrier has just proposed a price that the owner has not seen: the booking would start at that
    // price.
    check: useRequireSeenPrice(seen),
    onDone: async (proposal) => {
      const { handleOfferProposalsChange } = QUERIES_MANIPULATORS.offerProposals;
      await handleOfferProposalsChange({ ...ids, offerProposals: [proposal], kind: 'replace' });
      QUERIES_INVALIDATORS.offerProposals.invalidateOfferProposals(ids);
      // The booking starts at the price of the offer: wait until the offer has the new price.
      await invalidate(USE_RIDE_OFFER_QUERY_KEY, ids);
      // Do not start the booking if the user has closed the sheet while the price was being sent.
      dismiss((wasOpen) => wasOpen && startBooking(proposal.price));
    },
  });

  return (
    <FormProvider {...form}>
      <OfferPriceField<ProposalValues> {...fieldProps} />
      <RiderPrice price={price} marginTop="s" marginBottom="l" />
      <Actions>
        <ActionButton variant="contained" action={send} disabled={isTooLow}>
          {t('modalContents.actions.confirm')}
        </ActionButton>
      </Actions>
    </FormProvider>
  );
}

function Actions({ children }: { children: ReactNode }) {
  const { t } = useBookRiderTexts();
  return (
    <Box gap="s">
      <DismissBottomModalButton variant="contained" color="secondary">
        {t('modalContents.actions.cancel')}
      </DismissBottomModalButton>
      {children}
    </Box>
  );
}
