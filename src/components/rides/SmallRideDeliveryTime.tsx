import type { Ride } from '@/api/records/ride';
import { useTranslation } from '@/i18n/useTranslation';
import { Text, type TextProps } from '../primitives/Text';
import { getDeliveryTimeTranslation } from './rules/getDeliveryTimeTranslation';

export function SmallRideDeliveryTime({ ride, ...props }: { ride: Ride } & Omit<TextProps, 'children'>) {
  const { t } = useTranslation('rides', { keyPrefix: 'commons.deliveryTime' });
  return (
    <Text variant="bodySmall" {...props}>
      {getDeliveryTimeTranslation({ ride, t })}
    </Text>
  );
}
