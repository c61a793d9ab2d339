import type { BottomModalHandle } from '@/components/sheets/types';
import { StepHeader } from '@/forms/wizard/StepHeader';
import { useStepNavigation } from '@/forms/wizard/useStepNavigation';
import { type WizardBeforeContentProps, WizardScreen } from '@/forms/wizard/WizardScreen';
import { useTranslation } from '@/i18n/useTranslation';
import { useRef } from 'react';
import { PublishingRideModal } from '../outcome/PublishingRideModal';
import { usePublishRideStack } from '../PublishRideStackContext';
import { useEditRideStack } from './EditRideStackContext';
import { getEditRideWizardData } from './getEditRideWizardData';
import { useRideEdit } from './useRideEdit';

export function EditRideStepScreen() {
  const { step } = useStepNavigation();
  const { stepsValues, setStepValues } = useEditRideStack();
  const modal = useRef<BottomModalHandle>(null);
  const { edit, ...outcome } = useRideEdit();

  return (
    <>
      <WizardScreen
        data={getEditRideWizardData(usePublishRideStack())}
        stepsValues={{ ...stepsValues }}
        setCurrentStepValues={(values) => setStepValues(step, values)}
        onFinish={({ currentStepValues }) => {
          modal.current?.present();
          return edit({ ...stepsValues, [step]: currentStepValues });
        }}
        beforeContent={EditRideHeader}
      />
      <PublishingRideModal ref={modal} {...outcome} />
    </>
  );
}

/**
 * The header of a step, whose arrow saves the step and goes to the previous one. On the first step, it closes the edit.
 */
function EditRideHeader({ previousSteps, goToPreviousStep }: WizardBeforeContentProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'editRide' });
  return (
    <StepHeader
      label={t('screenHeaderTitle')}
      showGoBackTouchable
      onGoBackTouchablePress={previousSteps.length > 0 ? goToPreviousStep : undefined}
    />
  );
}
