import type { GeocodedFeature, GeocodedFeatures } from '@/api/records/geocodedFeature';
import type { RouteOf } from '@/app/routes';
import { FailedRead } from '@/components/page/FailedRead';
import { AnimatedBox } from '@/components/primitives/AnimatedBox';
import { Text } from '@/components/primitives/Text';
import { useTheme } from '@/components/theme/useTheme';
import { useTranslation } from '@/i18n/useTranslation';
import { BELOW_FIELD } from '@/platform/keyboard';
import CurrentLocationIcon from '@assets/icons/locate-fixed.svg';
import { useRoute } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { FlatList } from 'react-native';
import { FadeIn, FadeOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useCurrentGeocodedLocation } from '../useCurrentGeocodedLocation';
import { DeliveryPoints } from './DeliveryPoints';
import { GeocodingModalListItem } from './GeocodingModalListItem';
import { GeocodingModalScreenContext } from './GeocodingModalScreenContext';
import { RecentLocations } from './RecentLocations';
import { usePickPlace } from './usePickPlace';

interface GeocodingModalListProps {
  data: GeocodedFeatures | undefined;
  error: Error | null;
  refetch: () => unknown;
  onSelect: (place: GeocodedFeature) => void;
  displayCurrentLocation: boolean;
}

export function GeocodingModalList({
  data,
  error,
  refetch,
  onSelect,
  displayCurrentLocation,
}: GeocodingModalListProps) {
  const { selectedItem } = useRoute<RouteOf<'GeocodingModal'>>().params;
  const { t } = useTranslation('ridesSearch');
  const { spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  if (error) return <FailedRead error={error} refetch={refetch} padding="m" />;

  return (
    <FlatList
      {...BELOW_FIELD}
      data={data?.features ?? []}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => (
        <AnimatedBox entering={FadeIn} exiting={FadeOut} marginTop={index > 0 ? 'm' : undefined}>
          <GeocodingModalListItem
            label={item.place_name}
            isSelected={item.id === selectedItem?.id}
            onPress={() => onSelect(item)}
          />
        </AnimatedBox>
      )}
      ListHeaderComponent={displayCurrentLocation ? GeocodingModalCurrentLocation : null}
      ListEmptyComponent={
        data ? (
          <AnimatedBox entering={FadeIn}>
            <Text role="status" textAlign="center">
              {t('defaultContent.noRideFound.title')}
            </Text>
          </AnimatedBox>
        ) : null
      }
      ListFooterComponent={GeocodingModalListFooter}
      contentContainerStyle={{ paddingHorizontal: spacing.m, paddingBottom: bottom + spacing.m }}
    />
  );
}

function GeocodingModalListFooter() {
  const { displayDeliveryPoints, displayRecentLocations } = use(GeocodingModalScreenContext);
  return (
    <>
      {displayDeliveryPoints && <DeliveryPoints />}
      {displayRecentLocations && <RecentLocations />}
    </>
  );
}

function GeocodingModalCurrentLocation() {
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
