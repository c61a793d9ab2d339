import type { GeocodingOptions } from '@/api/endpoints/geocoding';
import type { GeocodedFeature } from '@/api/records/geocodedFeature';
import { useToast } from '@/components/toast/useToast';
import { useTranslation } from '@/i18n/useTranslation';
import type { DevicePosition } from '@/platform/location';
import { useReverseGeocoding } from '@/queries/places/useReverseGeocoding';
import { useEffect, useEffectEvent, useState } from 'react';
import { getCurrentLocation } from './getCurrentLocation';

const NOWHERE = { longitude: 0, latitude: 0 };

/** Finds the address of the device's position. Each request returns a new object, so that effects run again. */
export function useCurrentGeocodedLocation(reverseGeocodingOptions?: GeocodingOptions) {
  const { t } = useTranslation();
  const { showToast, dismissToast } = useToast();
  const [position, setPosition] = useState<DevicePosition>();
  const [isReadingPosition, setIsReadingPosition] = useState(false);
  const [found, setFound] = useState<{ position: DevicePosition; place: GeocodedFeature }>();

  const { longitude, latitude } = position?.coords ?? NOWHERE;
  const { data, isLoading, isFetching } = useReverseGeocoding({
    coords: { longitude, latitude },
    reverseGeocodingOptions,
    options: { enabled: position !== undefined, staleTime: 'static' },
  });

  const place = data?.features[0];
  if (position && place && found?.position !== position) {
    setFound({ position, place: { ...place, isCurrentLocation: true } });
  }

  const hasFailed = position !== undefined && !isFetching && !place;
  const showFailure = useEffectEvent(() =>
    showToast({ type: 'error', title: t('currentLocation.couldNotFindLocationToast.title') }),
  );
  useEffect(() => {
    if (hasFailed) showFailure();
  }, [hasFailed]);

  const requestCurrentGeocodedLocation = async (goToSettings?: boolean) => {
    setIsReadingPosition(true);
    // Remove the toast of an earlier failure.
    dismissToast();
    // Reset the position, so that the same coordinates are geocoded again after a failure.
    setPosition(undefined);
    setPosition(await getCurrentLocation({ goToSettings, t, showToast }));
    setIsReadingPosition(false);
  };

  return {
    currentGeocodedLocation: found?.place,
    requestCurrentGeocodedLocation,
    isLoading: isLoading || isReadingPosition,
  };
}
