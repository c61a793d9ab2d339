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
  // Only a resumed step has previous steps and is the first screen: the wizard puts the earlier steps below it later.
  const isFirst = useIsFirstNavigationIndex();
  const [isResumed] = useState(isFirst && hasPreviousSteps);

  useEffect(() => {
    if (!isResumed) return undefined;
    const timer = setTimeout(() => modal.current?.present(), PAUSE_BEFORE_QUESTION);
    return () => clearTimeout(timer);
  }, [isResumed]);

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
      {isResumed && <ShouldContinueWithDraftModal ref={modal} />}
    </>
  );
}

/** Asks whether to resume the draft or to begin another one. */
function ShouldContinueWithDraftModal({ ref }: { ref: Ref<BottomModalHandle> }) {
  const { t } = useTranslation('rides', { keyPrefix: 'publish.shouldContinueWithDraftModal' });
  const { t: tCommons } = useTranslation('commons', {
    keyPrefix: 'wizardScreen.shouldContinueWithDraftModal',
  });
  const { data, setStep } = useWizardScreenContext();
  const rideType = useStepNavigation().route.params.rideType as PublishRideType;
  const updatedAt = useDraft({ rideType })?.updatedAt;
  const removeDraft = useApplicationStore((state) => state.removePublishRideDraft);

  const beginAnother = () => {
    // Go back before removing the draft: the screens that close save their values to it.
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
          <DismissBottomModalButton variant="contained" color="secondary" onPress={beginAnother}>
            {t('actions.reset')}
          </DismissBottomModalButton>
        </>
      }
    />
  );
}
