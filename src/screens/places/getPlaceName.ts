import type { WithTranslation } from '@/i18n/types';
import { getIsDeliveryPoint, getPlaceNameFromDeliveryPoint, type NamedPlace } from './deliveryPoints';

/** How a chosen place is shown; where the device is never by an address. */
export function getPlaceName(place: NamedPlace | null | undefined, { t }: WithTranslation): string {
  if (!place) return '';
  if (getIsDeliveryPoint(place)) return getPlaceNameFromDeliveryPoint(place);
  return place.isCurrentLocation ? t('currentLocation.label', { ns: 'commons' }) : (place.place_name ?? '');
}
