import type { WithTranslation } from '@/i18n/types';
import { getIsDeliveryPoint, getPlaceNameFromDeliveryPoint, type NamedPlace } from './deliveryPoints';

/** Returns the text for a chosen place. The device's position has a name instead of an address. */
export function getPlaceName(place: NamedPlace | null | undefined, { t }: WithTranslation): string {
  if (!place) return '';
  if (getIsDeliveryPoint(place)) return getPlaceNameFromDeliveryPoint(place);
  return place.isCurrentLocation ? t('currentLocation.label', { ns: 'commons' }) : (place.place_name ?? '');
}
