import { transformPriceToFormattedPrice } from '@/api/money';
import type { Offer } from '@/api/records/offer';
import type { Ride } from '@/api/records/ride';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { Chip } from '@/components/chips/Chip';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { BottomModal } from '@/components/sheets/BottomModal';
import { ModalContent } from '@/components/sheets/ModalContent';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import type { BottomModalHandle } from '@/components/sheets/types';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import PriceIcon from '@assets/icons/euro.svg';
import { type Ref, useRef } from 'react';
import { RideSectionTitle } from './RideAccordion';
import { useRidePage } from './RideContext';

/** The price that the owner pays or the carrier receives. Owners of a booked ride can open its details. */
export function Price(props: Omit<BoxProps, 'children'>) {
  const { t } = useTranslation('rides', { keyPrefix: 'commons.deliveryInfos' });
  const { ride, offer, currentUserRelationToRide } = useRidePage();
  const details = useRef<BottomModalHandle>(null);
  const isOwner = currentUserRelationToRide === 'owner';
  const price = transformPriceToFormattedPrice(getRidePrice({ isOwner, ride, offer }));

  const frame = {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 's',
    paddingHorizontal: 'sToM',
    paddingVertical: 's',
    borderWidth: 1,
    borderColor: 'secondary',
    borderRadius: 's',
  } as const;
  const content = (
    <>
      <RideSectionTitle>{t(currentUserRelationToRide === 'none' ? 'publicPrice' : 'price')}</RideSectionTitle>
      <Chip startIcon={PriceIcon}>{`${price}€`}</Chip>
    </>
  );

  return isOwner && offer ? (
    <Box {...props}>
      <PressableHighlight aria-haspopup="dialog" onPress={() => details.current?.present()} {...frame}>
        {content}
      </PressableHighlight>
      <DetailedPriceModal ref={details} offer={offer} />
    </Box>
  ) : (
    <Box {...frame} {...props}>
      {content}
    </Box>
  );
}

interface PricedRide {
  isOwner: boolean;
  ride: Pick<Ride, 'price' | 'rider_price'>;
  offer?: Pick<Offer, 'state' | 'price' | 'rider_price'>;
}

/**
 * Returns the price in cents, from the offer if it has one. Owners pay the fees on top of what the carrier receives.
 */
function getRidePrice({ isOwner, ride, offer }: PricedRide): number {
  const { price, rider_price } = offer && offer.state !== 'without_price' ? offer : ride;
  return isOwner ? (price ?? rider_price) : rider_price;
}

function DetailedPriceModal({ offer, ref }: { offer: Offer; ref: Ref<BottomModalHandle> }) {
  const { t } = useTranslation('rides', { keyPrefix: 'commons.deliveryInfos.detailedPrice.modalContents' });
  const lines = [
    ['rider', offer.rider_price],
    ['insurance', offer.insurance_price],
    ['fees', offer.fees],
    ['coupon', offer.coupon_value],
  ] as const;

  return (
    <BottomModal ref={ref} name={`detailed-price-${offer.id}`}>
      <ModalTitle>{t('title')}</ModalTitle>
      <ModalContent alignItems="center" gap="s">
        {lines.map(([line, amount]) =>
          amount ? (
            <Text key={line}>
              <RichText
                t={t}
                i18nKey={`content.${line}`}
                components={{ Highlighted: <Text color="highlighted" /> }}
                values={{ value: transformPriceToFormattedPrice(amount) }}
              />
            </Text>
          ) : null,
        )}
      </ModalContent>
    </BottomModal>
  );
}
