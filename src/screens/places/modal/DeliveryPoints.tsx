import type { DeliveryPoint } from '@/api/records/deliveryPoint';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { useTranslation } from '@/i18n/useTranslation';
import SavedAddressIcon from '@assets/icons/bookmark.svg';
import { use } from 'react';
import { getAddressLine } from '../deliveryPoints';
import { GeocodingModalListItem } from './GeocodingModalListItem';
import { GeocodingModalScreenContext } from './GeocodingModalScreenContext';
import { SuggestionsSection } from './SuggestionsSection';
import { usePickPlace } from './usePickPlace';

export function DeliveryPoints() {
  const { t } = useTranslation('commons', { keyPrefix: 'geocodingModalScreen.deliveryPoints' });
  const { deliveryPoints = [] } = use(GeocodingModalScreenContext);
  const pickPlace = usePickPlace();

  return (
    <SuggestionsSection title={t('title', { count: deliveryPoints.length })}>
      {deliveryPoints.map((deliveryPoint, index) => (
        <GeocodingModalListItem
          key={`saved-address-${deliveryPoint.id}`}
          icon={SavedAddressIcon}
          label={<DeliveryPointLabel deliveryPoint={deliveryPoint} />}
          marginTop={index > 0 ? 'm' : undefined}
          onPress={() => pickPlace(deliveryPoint)}
        />
      ))}
    </SuggestionsSection>
  );
}

function DeliveryPointLabel({ deliveryPoint }: { deliveryPoint: DeliveryPoint }) {
  return (
    <Box flex={1}>
      <Text fontFamily="medium" color="highlighted">
        {deliveryPoint.title}
      </Text>
      <Text numberOfLines={2}>{getAddressLine(deliveryPoint)}</Text>
    </Box>
  );
}
