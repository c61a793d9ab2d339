import type { DeliveryState } from '@/api/enumerations/rides';
import type { RideDeliveryInfos } from '@/api/records/rideDeliveryInfos';
import type { RadioItems } from '@/forms/choices/RadioButtons';
import { getDateFnsLocale } from '@/i18n/dateLocale';
import { formatDuration } from 'date-fns/formatDuration';

const INFORM_OF_ARRIVAL_POSSIBLE_DELAYS_IN_MINUTES = [15, 30, 60, 90, 120] as const;

/** Returns the text for a delay, such as "1 heure 30 minutes". */
export function getInformOfArrivalDelayLabel(minutes: number): string {
  return formatDuration(
    { hours: Math.floor(minutes / 60), minutes: minutes % 60 },
    { locale: getDateFnsLocale() },
  );
}

export function getInformOfArrivalDelaysData(): RadioItems {
  return Object.fromEntries(
    INFORM_OF_ARRIVAL_POSSIBLE_DELAYS_IN_MINUTES.map((minutes) => [
      String(minutes),
      { label: getInformOfArrivalDelayLabel(minutes) },
    ]),
  );
}

type MaybeDeliveryState = DeliveryState | null | undefined;

/** The texts for the next stop: the sender's until the pick-up, then the recipient's. */
export function getInformOfArrivalModalContentTranslationKey(
  deliveryState: MaybeDeliveryState,
): 'toPickUp' | 'toDeliver' | null {
  switch (deliveryState) {
    case 'waiting_for_pick_up':
    case 'to_pick_up':
      return 'toPickUp';
    case 'picked_up':
    case 'to_deliver':
      return 'toDeliver';
    default:
      return null;
  }
}

export function getPhoneNumber(
  deliveryState: MaybeDeliveryState,
  deliveryInfos: Pick<RideDeliveryInfos, 'from_contact_phone' | 'to_contact_phone'> | undefined,
): string | null | undefined {
  const key = getInformOfArrivalModalContentTranslationKey(deliveryState);
  if (!key) return undefined;
  return key === 'toPickUp' ? deliveryInfos?.from_contact_phone : deliveryInfos?.to_contact_phone;
}
