import { ActionButton } from '@/components/actions/ActionButton';
import type { ButtonProps } from '@/components/buttons/Button';
import { useTranslation } from '@/i18n/useTranslation';
import { use } from 'react';
import { getStepNeighbours } from './getStepNeighbours';
import { StepFooterContext } from './StepFooterContext';
import { useStepNavigation } from './useStepNavigation';
import { useStepSubmit } from './useStepSubmit';
import { useWizardScreenContext } from './WizardScreenContext';

export function StepGoToNextStepButton(props: ButtonProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'wizardScreen.footer.actions' });
  const { nextButtonProps } = use(StepFooterContext);
  const { data, onNextStep, setCurrentStepValues, setStep } = useWizardScreenContext();
  const { navigation, route, step } = useStepNavigation();
  const { nextStep } = getStepNeighbours(data, step);

  const goToNextStep = useStepSubmit({
    action: async (currentStepValues) => onNextStep?.({ currentStepValues }),
    onDone: (_result, currentStepValues) => {
      // The user may have gone back meanwhile.
      const isOnTop = navigation.getState().routes.at(-1)?.key === route.key;
      if (!isOnTop) return;
      setCurrentStepValues(currentStepValues);
      if (nextStep !== undefined) setStep(nextStep);
    },
  });

  return (
    <ActionButton action={goToNextStep} variant="contained" size="small" {...nextButtonProps} {...props}>
      {nextButtonProps?.children ?? t('next')}
    </ActionButton>
  );
}
