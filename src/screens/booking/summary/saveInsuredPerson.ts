import { apiClient } from '@/api/apiClient';
import { RefusedRequestError } from '@/api/getErrorFromResponse';
import type { RideDeliveryInfosChanges } from '@/api/records/rideDeliveryInfos';
import { unwrap } from '@/api/unwrap';
import { BOOK_RIDE_TRANSFORMS } from '@/forms/serverErrors/bookRideErrors';
import { getTranslate } from '@/i18n/translate';
import type { WithTranslation } from '@/i18n/types';
import type { BookingRecords } from '../BookRideStackContext';
import { getSummaryValidationSchema, type SummaryStepValues } from './summaryStepData';

function transformSummaryStepValuesToDeliveryInfos({
  insuredContactInfos: { firstName, lastName, birthDate, formattedLocation },
}: Pick<SummaryStepValues, 'insuredContactInfos'>): RideDeliveryInfosChanges {
  return {
    insurance_address: formattedLocation?.address,
    insurance_firstname: firstName,
    insurance_lastname: lastName,
    insurance_postal_code: formattedLocation?.postalCode,
    insurance_city: formattedLocation?.city,
    insurance_country: formattedLocation?.countryName,
    insurance_birthdate: birthDate,
  };
}

interface InsuredPerson extends WithTranslation {
  stepValues: SummaryStepValues;
  rideId: number;
}

/** Sends the insured person. Throws if the server refuses, so that the insurance is not paid without one. */
export async function saveInsuredPerson({ stepValues, rideId, t }: InsuredPerson): Promise<void> {
  const response = await apiClient.endpoints.rides.updateRideDeliveryInfos({
    rideId,
    deliveryInfos: transformSummaryStepValuesToDeliveryInfos(stepValues),
  });
  unwrap(response, t, BOOK_RIDE_TRANSFORMS.apiErrors.transformOfferApiErrorsToRouteStepKeys);
}

/** Validates the summary again: another device may have chosen another insurance since. */
export function requireConfirmedInsurance(
  stepValues: SummaryStepValues,
  booking: Pick<BookingRecords, 'ride' | 'offer'>,
): void {
  const t = getTranslate('form');
  const { error } = getSummaryValidationSchema({ t, ...booking }).safeParse(stepValues);
  if (!error) return;
  const errors = error.issues.map(({ path, message }) => [path.join('.'), [message]]);
  throw new RefusedRequestError(t('hasErrors'), 422, Object.fromEntries(errors));
}
