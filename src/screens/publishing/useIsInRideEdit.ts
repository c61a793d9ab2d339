import { useStepNavigation } from '@/forms/wizard/useStepNavigation';

/** Whether the step changes a ride that has been published; only the publishing wizard says what it publishes. */
export function useIsInRideEdit(): boolean {
  return useStepNavigation().route.params.rideType === undefined;
}
