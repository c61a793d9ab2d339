import { apiClient } from '@/api/apiClient';
import { defaultErrorKey, RefusedRequestError, ShownError } from '@/api/getErrorFromResponse';
import { unwrap } from '@/api/unwrap';
import { toDay } from '@/core/days';
import { BOOK_RIDE_TRANSFORMS } from '@/forms/serverErrors/bookRideErrors';
import { getTranslate } from '@/i18n/translate';
import type { WithTranslation } from '@/i18n/types';
import { QUERIES_MANIPULATORS } from '@/queries/editors/manipulators';
import { QUERIES_INVALIDATORS } from '@/queries/invalidators';
import type { BookRouteStepValues } from './bookRouteStepData';
import {
  transformRouteStepValuesToDeliveryInfos,
  transformRouteStepValuesToOfferSlots,
} from './transformRouteStepValues';

interface FinishedRouteStep extends WithTranslation {
  stepValues: BookRouteStepValues;
  rideId: number;
  offerId: number;
}

const toRouteStepKeys = BOOK_RIDE_TRANSFORMS.apiErrors.transformOfferApiErrorsToRouteStepKeys;

/**
 * Saves the days in the offer, the addresses and contacts in the ride. If the server refuses one of the two, the other
 * one stays saved.
 */
export async function handleRouteStepFinished(step: FinishedRouteStep): Promise<void> {
  requirePickupAhead(step.stepValues);
  const results = await Promise.allSettled([updateOfferTimeSlots(step), createOrUpdateDeliveryInfos(step)]);
  const failure = results.find((result) => result.status === 'rejected');
  if (failure) throw failure.reason;
}

/** Throws an error for the date field if the day of the pickup has passed: the wizard may stay open overnight. */
export function requirePickupAhead({ start }: BookRouteStepValues): void {
  if (!start.date || toDay(start.date) >= toDay(new Date())) return;
  const t = getTranslate('form');
  throw new RefusedRequestError(t('hasErrors'), 422, { 'start.date': [t('dateMustBeInFuture')] });
}

async function updateOfferTimeSlots({ stepValues, rideId, offerId, t }: FinishedRouteStep): Promise<void> {
  const response = await apiClient.endpoints.rides.updateRideOffer({
    rideId,
    offerId,
    offer: transformRouteStepValuesToOfferSlots(stepValues),
  });
  const offer = unwrap(response, t, toRouteStepKeys);
  await QUERIES_MANIPULATORS.offers.handleOfferChange({ rideId, offerId, offer, kind: 'replace' });
}

async function createOrUpdateDeliveryInfos({ stepValues, rideId, t }: FinishedRouteStep): Promise<void> {
  const { getRideDeliveryInfos, createRideDeliveryInfos, updateRideDeliveryInfos } =
    apiClient.endpoints.rides;
  const reading = await getRideDeliveryInfos({ rideId });
  if (!reading.ok) throw new ShownError(t(defaultErrorKey, { ns: 'commons' }));

  const { information: stored } = reading.data;
  const write = stored ? updateRideDeliveryInfos : createRideDeliveryInfos;
  const response = await write({
    rideId,
    deliveryInfos: transformRouteStepValuesToDeliveryInfos(stepValues, stored),
  });
  const { information: deliveryInfos } = unwrap(response, t, toRouteStepKeys);
  await QUERIES_MANIPULATORS.deliveryInfos.handleDeliveryInfosChange({
    rideId,
    deliveryInfos,
    kind: 'replace',
  });
  // Refetch the saved addresses, to which the server has added this one if the owner ticked "save".
  void QUERIES_INVALIDATORS.profile.invalidateDeliveryPoints();
}
