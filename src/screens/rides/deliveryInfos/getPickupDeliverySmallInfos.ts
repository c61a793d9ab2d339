import { HANDLING_DELIVERY_OPTIONS, type HandlingDeliveryOption } from '@/api/enumerations/deliveryOptions';
import type { Ride } from '@/api/records/ride';
import type { PickupDeliverySmallInfos, RideEnd } from './types';

interface EndOfRide {
  ride: Ride;
  kind: RideEnd;
}

/** What helps or hinders carrying at one end of a ride: floor, lift, help. */
export function getPickupDeliverySmallInfosFromRide({ ride, kind }: EndOfRide): PickupDeliverySmallInfos {
  const needHelp = ride[`${kind}_need_help`];
  // Without a handling option or a request for help, objects are handed over beside the vehicle. For a move, the formula
  // says how far the carrier comes.
  const usualHandling = needHelp || ride.environment === 'relocation' ? undefined : 0;
  return {
    needHelp,
    floor: ride[`${kind}_need_help_floor`],
    hasElevator: ride[`${kind}_need_help_elevator`],
    hasFurnitureLift: ride[`${kind}_need_help_furniture_lift`],
    flexible: ride[`${kind}_is_flexible`],
    manHandling: getManHandlingFromRide({ ride, kind }) ?? usualHandling,
  };
}

/** Reads the level from the title of the handling option, which is like "handling_2". */
export function getManHandlingFromRide({ ride, kind }: EndOfRide): HandlingDeliveryOption | undefined {
  const end = kind === 'from' ? 'pickup' : 'delivery';
  const handling = ride.ride_delivery_options?.find(
    (option) =>
      option.delivery_option.category === 'handling' &&
      (option[`applicable_on_${kind}`] ?? option[`applicable_on_${end}`]),
  );
  const [, level, ...rest] = handling?.delivery_option.title.split('_') ?? [];
  return rest.length === 0 ? HANDLING_DELIVERY_OPTIONS.find((option) => String(option) === level) : undefined;
}
