import type { Ride } from '@/api/records/ride';
import type { RouteOf, StackNavigation } from '@/app/routes';
import { ActionButton } from '@/components/actions/ActionButton';
import { ActionError } from '@/components/actions/ActionError';
import { GoBackButton } from '@/components/buttons/GoBackButton';
import { useMultilineTextFieldHeight } from '@/components/fields/useMultilineTextFieldHeight';
import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import { ScreenHeaderTitle } from '@/components/page/ScreenHeaderTitle';
import { useFetchStateElements } from '@/components/page/useFetchStateElements';
import { Box } from '@/components/primitives/Box';
import { useToast } from '@/components/toast/useToast';
import { Analytics, AnalyticsEventType } from '@/core/analytics';
import { ControlledTextField } from '@/forms/fields/ControlledTextField';
import { useFormAction } from '@/forms/useFormAction';
import { useKeptForm } from '@/forms/useKeptForm';
import { StepHeader } from '@/forms/wizard/StepHeader';
import { WizardScrollView } from '@/forms/wizard/WizardScrollView';
import { useTranslation } from '@/i18n/useTranslation';
import { QUERIES_MANIPULATORS } from '@/queries/editors/manipulators';
import { QUERIES_INVALIDATORS } from '@/queries/invalidators';
import { queryRide, useRide } from '@/queries/useRide';
import { useCurrentUser } from '@/session/useCurrentUser';
import { zodResolver } from '@hookform/resolvers/zod';
import { useNavigation, useRoute } from '@react-navigation/native';
import { FormProvider, useWatch } from 'react-hook-form';
import { ContactInfos } from '../rides/ContactInfos';
import { OffersMadeByOthers } from '../rides/OffersMadeByOthers';
import { RideSmallInfos } from '../rides/RideSmallInfos';
import {
  getRideNewProposalFormDefaultData,
  getRideNewProposalFormSchema,
  type NewProposal,
  type NewProposalFormValues,
} from './newProposalForm';
import { isBelowOfferMinPrice } from './offerPrice';
import { OfferPriceField } from './OfferPriceField';
import { getHasFreeSlots, PrePaidFields } from './PrePaidFields';
import { sendProposal } from './sendProposal';

/** A carrier's first answer to a ride: an offer with a price, a message alone, or the slots of a prepaid ride. */
export function RideNewProposalScreen() {
  const { rideId } = useRoute<RouteOf<'RideNewProposal'>>().params;
  const rideQuery = useRide({ rideId });
  const fetchState = useFetchStateElements(rideQuery);
  const ride = rideQuery.data;

  return (
    <Box flex={1} backgroundColor="background">
      <StepHeader
        showGoBackTouchable
        label={
          <ScreenHeaderTitle animated variant="heading2" numberOfLines={2}>
            {ride?.title}
          </ScreenHeaderTitle>
        }
      />
      {ride ? (
        <WizardScrollView>
          <RideSmallInfos ride={ride} />
          <OffersMadeByOthers ride={ride} marginTop="mToL" />
          {ride.owner && (
            <ContactInfos
              marginVertical="l"
              variant="withoutConversation"
              user={ride.owner}
              rideId={ride.id}
              rideState={ride.state}
              isAutomatic={ride.is_automatic}
              apiName={ride.api_application?.name}
            />
          )}
          <RideNewProposalForm ride={ride} />
        </WizardScrollView>
      ) : (
        fetchState
      )}
    </Box>
  );
}

const MESSAGE_LINES = 8;

function RideNewProposalForm({ ride }: { ride: Ride }) {
  const { t } = useTranslation('rides');
  const { currentUser } = useCurrentUser();
  const { withPrice = false } = useRoute<RouteOf<'RideNewProposal'>>().params;
  const messageHeight = useMultilineTextFieldHeight(MESSAGE_LINES);
  const isPrepaid = ride.is_automatic;
  const { form, forget } = useKeptForm<NewProposalFormValues, NewProposal>({
    name: `first offer ${ride.id}`,
    values: getRideNewProposalFormDefaultData({ t, ride, firstName: currentUser?.firstname ?? '' }),
    // Keep a typed message, except on prepaid rides, which have no field for it.
    keptFields: isPrepaid ? [] : ['message'],
    resolver: zodResolver(getRideNewProposalFormSchema({ t, ride })),
    reValidateMode: 'onSubmit',
  });

  return (
    <FormProvider {...form}>
      <FieldsSectionTitle>{t('rideNewProposal.form.title')}</FieldsSectionTitle>
      <Box gap="m">
        {isPrepaid ? (
          <PrePaidFields ride={ride} />
        ) : (
          <>
            {withPrice && (
              <OfferPriceField<NewProposalFormValues>
                controllerName="price"
                label={t('rideNewProposal.form.fields.price.label')}
                recommendedValue={ride.rider_price}
                showColorIndicator={false}
              />
            )}
            <ControlledTextField<NewProposalFormValues>
              controllerName="message"
              label={t('rideNewProposal.form.fields.message.label')}
              textFieldProps={{
                textInputProps: {
                  placeholder: t('rideNewProposal.form.fields.message.placeholder'),
                  multiline: true,
                  height: messageHeight,
                },
              }}
            />
          </>
        )}
        <RideNewProposalFormFooter ride={ride} onSent={forget} />
      </Box>
    </FormProvider>
  );
}

function RideNewProposalFormFooter({ ride, onSent }: { ride: Ride; onSent: () => void }) {
  const { t } = useTranslation('rides', { keyPrefix: 'rideNewProposal.form.actions' });
  const { t: tCommons } = useTranslation();
  const { name: currentScreen, params } = useRoute<RouteOf<'RideNewProposal'>>();
  const navigation = useNavigation<StackNavigation>();
  const { showToast } = useToast();
  const isPrepaid = ride.is_automatic;
  // Leaving the field raises a price that is too low. Block the button until the user sees the new price.
  const price = useWatch<NewProposalFormValues, 'price'>({ name: 'price' });
  const hasPrice = !isPrepaid && params.withPrice === true;
  const isTooLow = hasPrice && isBelowOfferMinPrice(price, ride.rider_price);

  const send = useFormAction({
    action: async (proposal: NewProposal) => {
      const rideId = ride.id;
      // For the server, the ride's current price means "no price yet". Fetch it: an outdated one would count as an
      // offer.
      const price = hasPrice ? proposal.price : (await queryRide({ rideId, t: tCommons })).rider_price;
      return sendProposal({ rideId, proposal: { ...proposal, price }, isPriceMeant: hasPrice, t: tCommons });
    },
    onDone: ({ result: { id: offerId, state } }) => {
      onSent();
      // Add the offer to the cached ride: until the refetch, the ride's page would ask for a first offer again.
      void QUERIES_MANIPULATORS.rides.handleRideChange({
        rideId: ride.id,
        ride: { ...ride, current_offer_id: offerId, current_offer_state: state },
        kind: 'replace',
      });
      QUERIES_INVALIDATORS.offers.invalidateOffer({ rideId: ride.id, offerId });
      void Analytics.logEvent(AnalyticsEventType.OfferNew, {
        userRole: 'rider',
        action: params.withPrice ? 'offer' : 'discuss',
        currentScreen,
      });
      showToast({ type: 'success', title: t(isPrepaid ? 'toastSuccessReserved' : 'toastSuccessCreated') });
      // Do not navigate if the user has opened another screen since.
      if (!navigation.isFocused()) return;
      if (navigation.canGoBack()) navigation.popToTop();
      else navigation.replace('ConnectedBottomTab');
    },
  });

  return (
    <Box>
      <ActionError action={send} marginBottom="s" />
      <Box flexDirection="row" gap="s">
        <GoBackButton flex={1} />
        <ActionButton
          flex={1}
          variant="contained"
          action={send}
          disabled={isTooLow || (isPrepaid && !getHasFreeSlots(ride))}
        >
          {t(isPrepaid ? 'submit.prePaid' : 'submit.regular')}
        </ActionButton>
      </Box>
    </Box>
  );
}
