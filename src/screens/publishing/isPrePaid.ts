import { PublishRideType } from '@/core/store/publishingSlice';
import type { StepParams } from '@/forms/wizard/types';

export interface StepSurroundings {
  screenParams: StepParams;
}

/** Prepaid rides ask at once for what others are asked when they are booked. */
export function isPrePaid({ screenParams }: StepSurroundings): boolean {
  return screenParams.rideType === PublishRideType.PrePaid;
}
