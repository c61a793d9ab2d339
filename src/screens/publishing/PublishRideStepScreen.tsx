import type { BottomModalHandle } from '@/components/sheets/types';
import { useApplicationStore } from '@/core/applicationStore';
import type { PublishRideStep, PublishRideType } from '@/core/store/publishingSlice';
import { completeByDefaults } from '@/forms/wizard/stepValues';
import { useStepNavigation } from '@/forms/wizard/useStepNavigation';
import { WizardScreen } from '@/forms/wizard/WizardScreen';
import { useRef } from 'react';
import type { FieldValues } from 'react-hook-form';
import { useDraft } from './drafts';
import { getPublishRideWizardData } from './getPublishRideWizardData';
import { PublishingRideModal } from './outcome/PublishingRideModal';
import { useRidePublish } from './outcome/useRidePublish';
import { PublishRideBeforeContent } from './PublishRideBeforeContent';
import { usePublishRideStack } from './PublishRideStackContext';
import { logAnalyticsRideCreation } from './rideCreation';

const NOTHING_SAVED = {};

/** One step of the publishing wizard. The draft holds the values of all steps. */
export function PublishRideStepScreen() {
  const { route, step } = useStepNavigation();
  const rideType = route.params.rideType as PublishRideType;
  const stepsValues = useDraft({ rideType })?.steps ?? NOTHING_SAVED;
  const setStepData = useApplicationStore((state) => state.setPublishRideDraftStepData);
  const data = getPublishRideWizardData({ rideType, ...usePublishRideStack() });
  const modal = useRef<BottomModalHandle>(null);
  const { publish, ...outcome } = useRidePublish(rideType);

  const setCurrentStepValues = (values: FieldValues) =>
    // Store a copy: the form changes its own values in place.
    setStepData({ rideType, stepId: step as PublishRideStep, data: completeByDefaults(values, values) });

  return (
    <>
      <WizardScreen
        data={data}
        stepsValues={stepsValues}
        setCurrentStepValues={setCurrentStepValues}
        onNextStep={({ currentStepValues }) => logAnalyticsRideCreation(step, currentStepValues)}
        onFinish={({ currentStepValues }) => {
          setCurrentStepValues(currentStepValues);
          modal.current?.present();
          return publish();
        }}
        beforeContent={PublishRideBeforeContent}
      />
      <PublishingRideModal ref={modal} rideType={rideType} {...outcome} />
    </>
  );
}
