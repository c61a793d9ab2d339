import type { Ride } from '@/api/records/ride';
import { Text, type TextProps } from '@/components/primitives/Text';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';

/** How many carriers are before the viewer. */
export function OffersMadeByOthers({ ride, ...props }: { ride: Ride } & Omit<TextProps, 'children'>) {
  const { t } = useTranslation('rides', { keyPrefix: 'ride.offersMadeByOthers' });
  const count = ride.offers_made_by_others_count;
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
