import type { RouteOf } from '@/app/routes';
import type { GeocodedFeature } from '@/api/records/geocodedFeature';
import { SearchModalContainer } from '@/components/searchModal/SearchModalContainer';
import { SearchModalHeader } from '@/components/searchModal/SearchModalHeader';
import { useDebouncedText } from '@/components/searchModal/useDebouncedText';
import { useApplicationStore } from '@/core/applicationStore';
import { useTranslation } from '@/i18n/useTranslation';
import { useInfiniteDeliveryPoints } from '@/queries/paged/useInfiniteDeliveryPoints';
import { useForwardGeocoding } from '@/queries/places/useForwardGeocoding';
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { flattenInfiniteDeliveryPoints, getIsDeliveryPoint } from '../deliveryPoints';
import { getPlaceName } from '../getPlaceName';
import { GeocodingModalList } from './GeocodingModalList';
import { GeocodingModalScreenContext } from './GeocodingModalScreenContext';
import { usePickPlace } from './usePickPlace';

const PAUSE_BEFORE_SEARCH = 700;
const DELIVERY_POINTS_PER_PAGE = 30;

/** Searches places by name, and suggests recent and saved ones before the user types. */
export function GeocodingModalScreen() {
  const { t } = useTranslation();
  const {
    selectedItem,
    options,
    showCurrentLocation = false,
    showRecentLocations = false,
    showDeliveryPoints = false,
    requirePreciseAddress,
  } = useRoute<RouteOf<'GeocodingModal'>>().params;
  const pickPlace = usePickPlace();

  const [inputValue, setInputValue] = useState(() => getPlaceName(selectedItem, { t }));
  const settledInputValue = useDebouncedText(inputValue, PAUSE_BEFORE_SEARCH);
  const isCurrentLocation =
    selectedItem !== undefined &&
    !getIsDeliveryPoint(selectedItem) &&
    selectedItem.isCurrentLocation === true;
  // Do not search for the name of the device's position, which is no address.
  const isAddress = (text: string) =>
    text !== '' && !(isCurrentLocation && text === getPlaceName(selectedItem, { t }));

  const search = isAddress(settledInputValue) ? settledInputValue : '';
  const { data, error, isFetching, refetch } = useForwardGeocoding({
    search,
    forwardGeocodingOptions: options,
    requirePreciseAddress,
    options: { enabled: search !== '' },
  });

  const recentLocationsCount = useApplicationStore(({ recentLocations }) => recentLocations.length);
  const addRecentLocation = useApplicationStore((state) => state.addRecentLocation);
  const deliveryPointsQuery = useInfiniteDeliveryPoints({
    perPage: DELIVERY_POINTS_PER_PAGE,
    options: { enabled: showDeliveryPoints },
  });
  const deliveryPoints = flattenInfiniteDeliveryPoints(deliveryPointsQuery.data);

  const hasTyped = isAddress(inputValue);
  const suggestions = {
    displayCurrentLocation: !hasTyped && showCurrentLocation && !isCurrentLocation,
    displayDeliveryPoints: !hasTyped && showDeliveryPoints && deliveryPoints.length > 0,
    displayRecentLocations: !hasTyped && showRecentLocations && recentLocationsCount > 0,
    deliveryPoints,
  };

  const selectFoundPlace = (place: GeocodedFeature) => {
    if (showRecentLocations) addRecentLocation(place);
    pickPlace(place);
  };

  return (
    <SearchModalContainer>
      <SearchModalHeader
        paddingHorizontal="m"
        marginBottom="m"
        inputValue={inputValue}
        onInputChange={setInputValue}
        isFetching={isFetching}
        textFieldProps={{
          textInputProps: {
            placeholder: t('geocodingModalScreen.input.placeholder'),
            'aria-label': t('geocodingModalScreen.input.placeholder'),
            // Keyboards would replace names of places by common words.
            autoCorrect: false,
            autoComplete: 'street-address',
            textContentType: 'fullStreetAddress',
          },
        }}
      />
      <GeocodingModalScreenContext value={suggestions}>
        <GeocodingModalList
          data={search ? data : undefined}
          error={search ? error : null}
          refetch={refetch}
          onSelect={selectFoundPlace}
          displayCurrentLocation={suggestions.displayCurrentLocation}
        />
      </GeocodingModalScreenContext>
    </SearchModalContainer>
  );
}
