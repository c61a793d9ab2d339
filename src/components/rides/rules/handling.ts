import type { DeliveryCategory } from '@/api/enumerations/deliveryOptions';
import type { Ride, RideDeliveryOption } from '@/api/records/ride';

interface DeliveryOptionQuestion {
  deliveryOptions: RideDeliveryOption[] | undefined;
  category: DeliveryCategory;
}

/** Whether a ride has an option. Level 0, such as "handling_0", means that the ride does not have this option. */
function hasDeliveryOption({ deliveryOptions = [], category }: DeliveryOptionQuestion): boolean {
  return deliveryOptions.some(
    ({ delivery_option }) =>
      delivery_option.category === category && Number(delivery_option.title.split('_')[1]) > 0,
  );
}

export function needsHandling(ride: Ride): boolean {
  // Read both names: some responses contain the delivery options under the name that requests use.
  const deliveryOptions = ride.ride_delivery_options ?? ride.ride_delivery_options_attributes;
  return (
    ride.from_need_help || ride.to_need_help || hasDeliveryOption({ deliveryOptions, category: 'handling' })
  );
}
