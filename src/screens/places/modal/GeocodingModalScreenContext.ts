import type { DeliveryPoint } from '@/api/records/deliveryPoint';
import { createContext } from 'react';

interface Suggestions {
  displayCurrentLocation: boolean;
  displayRecentLocations: boolean;
  displayDeliveryPoints: boolean;
  deliveryPoints: DeliveryPoint[];
}

/** What the place search offers before anything is typed. */
export const GeocodingModalScreenContext = createContext<Partial<Suggestions>>({});
