import { apiClient } from '@/api/apiClient';
import { unwrap } from '@/api/unwrap';
import type { WithTranslation } from '@/i18n/types';
import { QUERIES_MANIPULATORS } from '@/queries/editors/manipulators';
import type { InsuranceStepValues } from './insuranceStepData';

interface FinishedInsuranceStep extends WithTranslation {
  stepValues: InsuranceStepValues;
  rideId: number;
  offerId: number;
}

/** Sends the choice to the server and caches the answered offer, whose price includes the insurance. */
export async function handleInsuranceStepFinished({
  stepValues,
  rideId,
  offerId,
  t,
}: FinishedInsuranceStep): Promise<void> {
  const insurance = (stepValues.isPaidInsuranceSelected && stepValues.insurance?.id) || null;
  const response = await apiClient.endpoints.checkout.applyInsurance({ rideId, offerId, insurance });
  const offer = unwrap(response, t);
  await QUERIES_MANIPULATORS.offers.handleOfferChange({ rideId, offerId, offer, kind: 'replace' });
}
