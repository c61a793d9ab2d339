import { PublishRideType } from '@/core/store/publishingSlice';
import type { StepParams } from '@/forms/wizard/types';

export interface StepSurroundings {
  screenParams: StepParams;
}

/**
 * Whether the ride is prepaid. Its steps also ask for contacts and insurance, which other rides need when they are
 * booked.
 */
export function isPrepaid({ screenParams }: StepSurroundings): boolean {
  return screenParams.rideType === PublishRideType.PrePaid;
}
