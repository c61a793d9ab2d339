import { useStepNavigation } from '@/forms/wizard/useStepNavigation';

/** Whether the step edits a published ride. Only the routes of the publishing wizard have a `rideType`. */
export function useIsInRideEdit(): boolean {
  return useStepNavigation().route.params.rideType === undefined;
}
