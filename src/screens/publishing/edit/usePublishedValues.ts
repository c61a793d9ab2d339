import type { EstimateRidePayload } from '@/api/records/newRide';
import { isDeepEqual } from '@/forms/isDeepEqual';
import { use } from 'react';
import { transformRideStepsValuesToEstimateRidePayload } from '../payload/estimateRidePayload';
import type { RideStepsValues } from '../stepsValues';
import { EditRideStackContext } from './EditRideStackContext';
import { transformRideToRideStepsValues } from './transformRideToRideStepsValues';

/**
 * The stored values of an edited ride, as long as its content and places are unchanged. Its price then counts more than
 * the estimate.
 */
export function usePublishedValues(payload: EstimateRidePayload): RideStepsValues | undefined {
  const ride = use(EditRideStackContext)?.ride;
  if (!ride) return undefined;
  const values = transformRideToRideStepsValues(ride);
  return isDeepEqual(payload, transformRideStepsValuesToEstimateRidePayload(values)) ? values : undefined;
}
