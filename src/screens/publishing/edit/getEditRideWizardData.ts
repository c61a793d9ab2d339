import { PublishRideStep } from '@/core/store/publishingSlice';
import type { WizardData } from '@/forms/wizard/types';
import { getPublishRideWizardData, type RideAnswers } from '../getPublishRideWizardData';

/** The steps of publishing without the first one: the kind of a published ride cannot change. */
export function getEditRideWizardData(answers: Omit<RideAnswers, 'rideType'>): WizardData {
  const { [PublishRideStep.Kind]: _, ...data } = getPublishRideWizardData({
    ...answers,
    rideType: 'regular',
  });
  return data;
}
