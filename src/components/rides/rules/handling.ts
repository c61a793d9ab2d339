import type { DeliveryCategory } from '@/api/enumerations/deliveryOptions';
import type { Ride, RideDeliveryOption } from '@/api/records/ride';

interface DeliveryOptionQuestion {
  deliveryOptions: RideDeliveryOption[] | undefined;
  category: DeliveryCategory;
}

/** Level 0 of an option, "handling_0", is to do without. */
export function hasDeliveryOption({ deliveryOptions = [], category }: DeliveryOptionQuestion): boolean {
  return deliveryOptions.some(
    ({ delivery_option }) =>
      delivery_option.category === category && Number(delivery_option.title.split('_')[1]) > 0,
  );
}

export function needsHandling(ride: Ride): boolean {
  // Some answers of the server have the options under the name that publishing sends them by.
  const deliveryOptions = ride.ride_delivery_options ?? ride.ride_delivery_options_attributes;
  return (
    ride.from_need_help || ride.to_need_help || hasDeliveryOption({ deliveryOptions, category: 'handling' })
  );
}
