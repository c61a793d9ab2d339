import { ScreenHeaderTitle } from '@/components/page/ScreenHeaderTitle';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import { SimpleBottomModal } from '@/components/sheets/SimpleBottomModal';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useApplicationStore } from '@/core/applicationStore';
import type { PublishRideType } from '@/core/store/publishingSlice';
import { StepHeader } from '@/forms/wizard/StepHeader';
import { useIsFirstNavigationIndex, useStepNavigation } from '@/forms/wizard/useStepNavigation';
import type { WizardBeforeContentProps } from '@/forms/wizard/WizardScreen';
import { useWizardScreenContext } from '@/forms/wizard/WizardScreenContext';
import { useTranslation } from '@/i18n/useTranslation';
import { type Ref, useEffect, useRef, useState } from 'react';
import { useDraft } from './drafts';

const PAUSE_BEFORE_QUESTION = 200;

export function PublishRideBeforeContent({ previousSteps, goToPreviousStep }: WizardBeforeContentProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'publish' });
  const hasPreviousSteps = previousSteps.length > 0;
  const modal = useRef<BottomModalHandle>(null);
  // Only the step on which a draft is taken up again is drawn before those that come before it.
  const isFirst = useIsFirstNavigationIndex();
  const [isTakenUp] = useState(isFirst && hasPreviousSteps);

  useEffect(() => {
    if (!isTakenUp) return undefined;
    const timer = setTimeout(() => modal.current?.present(), PAUSE_BEFORE_QUESTION);
    return () => clearTimeout(timer);
  }, [isTakenUp]);

  return (
    <>
      <StepHeader
        label={
          <ScreenHeaderTitle variant={hasPreviousSteps ? 'heading2' : 'heading1'}>
            {t('screenHeaderTitle')}
          </ScreenHeaderTitle>
        }
        showGoBackTouchable={hasPreviousSteps}
        onGoBackTouchablePress={goToPreviousStep}
      />
      {isTakenUp && <ShouldContinueWithDraftModal ref={modal} />}
    </>
  );
}

/** Asks whoever comes back to a draft whether to go on with it. */
function ShouldContinueWithDraftModal({ ref }: { ref: Ref<BottomModalHandle> }) {
  const { t } = useTranslation('rides', { keyPrefix: 'publish.shouldContinueWithDraftModal' });
  const { t: tCommons } = useTranslation('commons', {
    keyPrefix: 'wizardScreen.shouldContinueWithDraftModal',
  });
  const { data, setStep } = useWizardScreenContext();
  const rideType = useStepNavigation().route.params.rideType as PublishRideType;
  const updatedAt = useDraft({ rideType })?.updatedAt;
  const removeDraft = useApplicationStore((state) => state.removePublishRideDraft);

  const startAnew = () => {
    // The screens on the way save what they hold.
    setStep(Object.keys(data)[0]!);
    removeDraft(rideType);
  };

  return (
    <SimpleBottomModal
      ref={ref}
      name="should-continue-with-draft"
      title={tCommons('title')}
      content={updatedAt ? t('content', { updatedAt: new Date(updatedAt) }) : undefined}
      actions={
        <>
          <DismissBottomModalButton variant="contained" marginBottom="s">
            {t('actions.keepDraft')}
          </DismissBottomModalButton>
          <DismissBottomModalButton variant="contained" color="secondary" onPress={startAnew}>
            {t('actions.reset')}
          </DismissBottomModalButton>
        </>
      }
    />
  );
}
