import { transformPriceToFormattedPrice } from '@/api/money';
import type { OfferSlot } from '@/api/records/offerSlot';
import type { Ride } from '@/api/records/ride';
import { Card, CardText } from '@/components/cards/Card';
import { Chip } from '@/components/chips/Chip';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { ControlledSelect } from '@/forms/fields/ControlledSelect';
import type { FieldName } from '@/forms/fields/fieldName';
import { useTranslation } from '@/i18n/useTranslation';
import PriceIcon from '@assets/icons/tag.svg';
import type { NewProposalFormValues } from './newProposalForm';
import { buildSelectItemFromAvailabilities } from './slots';

export function getHasFreeSlots({
  seller_availabilities,
  buyer_availabilities,
}: Pick<Ride, 'seller_availabilities' | 'buyer_availabilities'>): boolean {
  return Boolean(seller_availabilities?.length && buyer_availabilities?.length);
}

/** Chooses the slots of a prepaid ride, which books the carrier at the ride's price. */
export function PrePaidFields({ ride }: { ride: Ride }) {
  const { t } = useTranslation('rides', { keyPrefix: 'rideNewProposal.form' });
  return (
    <Box gap="m">
      <Card color="secondary" gap="s">
        <CardText variant="heading3">{t('prePaidTitle')}</CardText>
        <CardText>{t('prePaidDescription')}</CardText>
      </Card>
      <Box flexDirection="row" alignItems="center" gap="s">
        <Text color="highlighted">{t('deliveryPrice')}</Text>
        <Chip startIcon={PriceIcon}>{`${transformPriceToFormattedPrice(ride.rider_price)} €`}</Chip>
      </Box>
      {getHasFreeSlots(ride) ? (
        <>
          <AvailabilitiesField
            controllerName="pickupSlot"
            availabilities={ride.seller_availabilities ?? []}
            label={t('fields.sellerAvailabilities.label')}
            placeholder={t('fields.sellerAvailabilities.placeholder')}
          />
          <AvailabilitiesField
            controllerName="depositSlot"
            availabilities={ride.buyer_availabilities ?? []}
            label={t('fields.buyerAvailabilities.label')}
            placeholder={t('fields.buyerAvailabilities.placeholder')}
          />
        </>
      ) : (
        <Card color="warning">{t('noFreeSlot')}</Card>
      )}
    </Box>
  );
}

interface AvailabilitiesFieldProps {
  availabilities: readonly OfferSlot[];
  controllerName: FieldName<NewProposalFormValues>;
  label: string;
  placeholder: string;
}

function AvailabilitiesField({ availabilities, label, ...props }: AvailabilitiesFieldProps) {
  const { t } = useTranslation('rides');
  const items = buildSelectItemFromAvailabilities({ availabilities, t });
  return <ControlledSelect<NewProposalFormValues> label={label} title={label} items={items} {...props} />;
}
