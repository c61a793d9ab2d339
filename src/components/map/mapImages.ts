import deliveryPinDown from '@assets/map/delivery-pin-down.png';
import deliveryPinUp from '@assets/map/delivery-pin-up.png';
import pickupPinDown from '@assets/map/pickup-pin-down.png';
import pickupPinUp from '@assets/map/pickup-pin-up.png';
import ridePinCluster from '@assets/map/ride-pin-cluster.png';
import ridePin from '@assets/map/ride-pin.png';
import seenRidePin from '@assets/map/seen-ride-pin.png';
import type { ImageSourcePropType } from 'react-native';
import { MapImage } from './constants';

export const MAP_IMAGES: Record<MapImage, ImageSourcePropType> = {
  [MapImage.RidePin]: ridePin,
  [MapImage.SeenRidePin]: seenRidePin,
  [MapImage.PickupPinUp]: pickupPinUp,
  [MapImage.DeliveryPinUp]: deliveryPinUp,
  [MapImage.PickupPinDown]: pickupPinDown,
  [MapImage.DeliveryPinDown]: deliveryPinDown,
  [MapImage.RidePinCluster]: ridePinCluster,
};
