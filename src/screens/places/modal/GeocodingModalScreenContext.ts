import type { DeliveryPoint } from '@/api/records/deliveryPoint';
import { createContext } from 'react';

interface Suggestions {
  displayCurrentLocation: boolean;
  displayRecentLocations: boolean;
  displayDeliveryPoints: boolean;
  deliveryPoints: DeliveryPoint[];
}

/** The suggestions of the place search before the user types. */
export const GeocodingModalScreenContext = createContext<Partial<Suggestions>>({});
