import type { Ride } from '@/api/records/ride';
import { Text, type TextProps } from '@/components/primitives/Text';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { allows } from './states/ridePermissions';

/** Says how many other carriers have made an offer on a published ride. */
export function OffersMadeByOthers({ ride, ...props }: { ride: Ride } & Omit<TextProps, 'children'>) {
  const { t } = useTranslation('rides', { keyPrefix: 'ride.offersMadeByOthers' });
  const count = ride.offers_made_by_others_count;
  if (!allows(ride, 'offer') || (!count && ride.current_offer_id)) return null;

  const components = { Highlighted: <Text fontFamily="medium" /> };
  return (
    <Text variant="bodySmall" color="highlighted" textAlign="center" {...props}>
      {count ? (
        <RichText t={t} i18nKey="count" components={components} count={count} />
      ) : (
        <RichText t={t} i18nKey="noOffer" components={components} />
      )}
    </Text>
  );
}
