import type { PaymentMethod } from '@/api/enumerations/payments';
import { Button } from '@/components/buttons/Button';
import { Loading } from '@/components/buttons/Loading';
import { GoToConversationButton } from '@/components/navigation/GoToConversationButton';
import { type NavigationAction, useGoToTab } from '@/components/navigation/useGoToTab';
import { FailedRead } from '@/components/page/FailedRead';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { FONTS_SIZES, getLineHeight } from '@/components/theme/fonts';
import { useTranslation } from '@/i18n/useTranslation';
import { useRide } from '@/queries/useRide';
import { useRideOffer } from '@/queries/useRideOffer';

interface OfferIds {
  rideId: number;
  offerId: number;
}

const LARGE_TITLE = {
  fontSize: FONTS_SIZES.rideCheckoutSuccessTitle,
  lineHeight: getLineHeight(FONTS_SIZES.rideCheckoutSuccessTitle),
};

interface RideCheckoutSuccessProps extends OfferIds {
  withPayment?: boolean;
  usedPaymentMethod?: PaymentMethod;
}

export function RideCheckoutSuccess({
  withPayment = false,
  usedPaymentMethod,
  ...ids
}: RideCheckoutSuccessProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'checkout.success' });
  const isInInstallments = usedPaymentMethod === 'floa4x';
  const subTitle = isInInstallments ? 'installments' : withPayment ? 'withPayment' : 'withoutPayment';
  return (
    <>
      <Text
        role="heading"
        variant="heading1"
        color="highlighted"
        textAlign="center"
        style={isInInstallments ? undefined : LARGE_TITLE}
      >
        {t('title')}
      </Text>
      <ResultTexts
        subTitle={t(`subTitle.${subTitle}`)}
        content={isInInstallments ? t('content.installments') : t('content.default')}
      />
      <ResultActions navigationAction="replace" {...ids} />
    </>
  );
}

/**
 * Shown after a failed payment. Another device may have booked a carrier in the meantime: the same one, which counts as
 * a success, or another one.
 */
export function RideCheckoutFail({ rideId, offerId }: OfferIds) {
  const { t } = useTranslation('rides', { keyPrefix: 'checkout' });
  const { data: ride, isFetchedAfterMount } = useRide({ rideId });
  if (!isFetchedAfterMount) return <Loading />;
  if (ride?.accepted_offer_id === offerId) return <RideCheckoutSuccess rideId={rideId} offerId={offerId} />;

  const chosenOfferId = ride?.accepted_offer_id ?? ride?.waiting_for_payment_offer_id ?? offerId;
  const reason = chosenOfferId === offerId ? 'fail' : 'otherRider';
  return (
    <>
      <Text role="heading" variant="heading1" color="highlighted" textAlign="center">
        {t(`${reason}.title`)}
      </Text>
      <ResultTexts subTitle={t(`${reason}.subTitle`)} content={t(`${reason}.content`)} />
      <ResultActions navigationAction="navigate" rideId={rideId} offerId={chosenOfferId} />
    </>
  );
}

function ResultTexts({ subTitle, content }: { subTitle: string; content: string }) {
  return (
    <>
      <Text role="status" variant="heading3" color="highlighted" textAlign="center" marginTop="m">
        {subTitle}
      </Text>
      <Text textAlign="center" marginTop="l">
        {content}
      </Text>
    </>
  );
}

function ResultActions({ navigationAction, ...ids }: OfferIds & { navigationAction: NavigationAction }) {
  const { t } = useTranslation('rides', { keyPrefix: 'checkout.success' });
  const { data: offer, error, refetch } = useRideOffer(ids);
  const goToTab = useGoToTab(navigationAction);

  return (
    <Box width="100%" gap="sToM" marginTop="xl">
      {offer ? (
        <GoToConversationButton rideId={ids.rideId} conversationId={offer.conversation_id}>
          {t('seeConversationButtonLabel')}
        </GoToConversationButton>
      ) : error ? (
        <FailedRead error={error} refetch={refetch} />
      ) : (
        <Loading />
      )}
      <Button
        variant="contained"
        color="secondary"
        onPress={() => goToTab({ screen: 'UserRelatedRides', params: {} })}
      >
        {t('seeRidesListButtonLabel')}
      </Button>
    </Box>
  );
}
