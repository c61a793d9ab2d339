import { apiClient } from '@/api/apiClient';
import type { RideDeliveryInfosChanges } from '@/api/records/rideDeliveryInfos';
import { unwrap } from '@/api/unwrap';
import { BOOK_RIDE_TRANSFORMS } from '@/forms/serverErrors/bookRideErrors';
import type { WithTranslation } from '@/i18n/types';
import type { SummaryStepValues } from './summaryStepData';

export function transformSummaryStepValuesToDeliveryInfos({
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

/** Nobody pays for an insurance without an insured person: a refusal ends the booking. */
export async function saveInsuredPerson({ stepValues, rideId, t }: InsuredPerson): Promise<void> {
  const response = await apiClient.endpoints.rides.updateRideDeliveryInfos({
    rideId,
    deliveryInfos: transformSummaryStepValuesToDeliveryInfos(stepValues),
  });
  unwrap(response, t, BOOK_RIDE_TRANSFORMS.apiErrors.transformOfferApiErrorsToRouteStepKeys);
}
