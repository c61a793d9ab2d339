import { use } from 'react';
import { DeliveryPoints } from './DeliveryPoints';
import { GeocodingModalScreenContext } from './GeocodingModalScreenContext';
import { RecentLocations } from './RecentLocations';

export function GeocodingModalListFooter() {
  const { displayDeliveryPoints, displayRecentLocations } = use(GeocodingModalScreenContext);
  return (
    <>
      {displayDeliveryPoints && <DeliveryPoints />}
      {displayRecentLocations && <RecentLocations />}
    </>
  );
}
