import { useTranslation } from '@/i18n/useTranslation';
import CurrentLocationIcon from '@assets/icons/locate-fixed.svg';
import { useEffect, useEffectEvent } from 'react';
import { useCurrentGeocodedLocation } from '../useCurrentGeocodedLocation';
import { GeocodingModalListItem } from './GeocodingModalListItem';
import { usePickPlace } from './usePickPlace';

export function GeocodingModalCurrentLocation() {
  const { t } = useTranslation('commons', { keyPrefix: 'currentLocation' });
  const { currentGeocodedLocation, requestCurrentGeocodedLocation, isLoading } = useCurrentGeocodedLocation();
  const pickPlace = useEffectEvent(usePickPlace());

  useEffect(() => {
    if (currentGeocodedLocation) pickPlace(currentGeocodedLocation);
  }, [currentGeocodedLocation]);

  return (
    <GeocodingModalListItem
      label={t('label')}
      icon={CurrentLocationIcon}
      isLoading={isLoading}
      marginBottom="m"
      onPress={() => requestCurrentGeocodedLocation()}
    />
  );
}
