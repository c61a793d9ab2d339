import type { GeocodedFeature } from '@/api/records/geocodedFeature';
import type { TranslateWithin } from '@/i18n/types';
import { getCityFromFeature, getCountryFromFeature } from '@/queries/places/placeParts';
import type { MainQueries } from '@/queries/ridesSearch/criteria/locations';
import { getPlaceName } from '@/screens/places/getPlaceName';

interface SummaryArguments {
  mainQueries?: MainQueries;
  t: TranslateWithin<'ridesSearch', 'queriesPaper.locationField'>;
}

/** Where the search goes, in a line; nothing while a place is missing. */
export function getLocationsSummary({ mainQueries, t }: SummaryArguments): string {
  const { locationType, fromLocation, toLocation } = mainQueries ?? {};
  const getShortName = (place: GeocodedFeature) => {
    const parts = [getCityFromFeature(place), getCountryFromFeature(place)];
    return !place.isCurrentLocation && parts.every(Boolean) ? parts.join(', ') : getPlaceName(place, { t });
  };

  if (locationType === 'aroundLocation' && fromLocation) {
    return t('aroundLocationFieldValue', { formattedLocation: getShortName(fromLocation) });
  }
  if (locationType === 'onRoute' && fromLocation && toLocation) {
    return `${getShortName(fromLocation)} → ${getShortName(toLocation)}`;
  }
  return '';
}
