import { ActionButton } from '@/components/actions/ActionButton';
import { Button, type ButtonProps } from '@/components/buttons/Button';
import { useTranslation } from '@/i18n/useTranslation';
import { useAreScreensHeld } from '@/platform/stack/hold';
import { useNavigation } from '@react-navigation/native';
import { use } from 'react';
import { StepFooterContext } from './StepFooterContext';
import { getStepNeighbours, useStepNavigation } from './useStepNavigation';
import { useStepSubmit } from './useStepSubmit';
import { useWizardScreenContext } from './WizardScreenContext';

/** Closes the wizard without saving the step. */
export function StepCancelButton(props: ButtonProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'wizardScreen.footer.actions' });
  const navigation = useNavigation();

  const leave = () => {
    if (navigation.canGoBack()) navigation.goBack();
  };

  return (
    <Button size="small" disabled={useAreScreensHeld()} onPress={leave} {...props}>
      {t('cancel')}
    </Button>
  );
}

export function StepPreviousButton(props: ButtonProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'wizardScreen.footer.actions' });
  const { goToPreviousStep } = useWizardScreenContext();
  return (
    <Button size="small" disabled={useAreScreensHeld()} onPress={goToPreviousStep} {...props}>
      {t('previous')}
    </Button>
  );
}

export function StepGoToNextStepButton(props: ButtonProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'wizardScreen.footer.actions' });
  const { nextButtonProps } = use(StepFooterContext);
  const { data, onNextStep, setCurrentStepValues, setStep } = useWizardScreenContext();
  const { navigation, route, step } = useStepNavigation();
  const { nextStep } = getStepNeighbours(data, step);

  const goToNextStep = useStepSubmit({
    action: async (currentStepValues) => onNextStep?.({ currentStepValues }),
    onDone: ({ variables: currentStepValues }) => {
      // If the user has gone back while the action ran, stay there.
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

export function StepFinishButton(props: ButtonProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'wizardScreen.footer.actions' });
  const { finishButtonProps } = use(StepFooterContext);
  const { onFinish } = useWizardScreenContext();
  const finish = useStepSubmit({ action: (currentStepValues) => onFinish({ currentStepValues }) });

  return (
    <ActionButton action={finish} variant="contained" size="small" {...finishButtonProps} {...props}>
      {finishButtonProps?.children ?? t('validate')}
    </ActionButton>
  );
}
