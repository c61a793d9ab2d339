import { Loading } from '@/components/buttons/Loading';
import { useHardwareBackPress } from '@/components/page/useHardwareBackPress';
import { Box } from '@/components/primitives/Box';
import type { ComponentType } from 'react';
import { getStepNeighbours } from './getStepNeighbours';
import { StepForm } from './StepForm';
import type { WizardSettings } from './types';
import { useIsContentDrawn } from './useIsContentDrawn';
import { useRebuiltHistory } from './useRebuiltHistory';
import { useStepNavigation } from './useStepNavigation';
import { WizardScreenContext } from './WizardScreenContext';

export interface WizardBeforeContentProps {
  /** The steps before the current one, in their order. */
  previousSteps: string[];
  goToPreviousStep: () => void;
}

export interface WizardScreenProps extends WizardSettings {
  /** Stands above the content of every step. */
  beforeContent?: ComponentType<WizardBeforeContentProps>;
}

/** One step of a wizard: the only screen of a stack, once for every visited step. */
export function WizardScreen({
  data,
  stepsValues,
  setCurrentStepValues,
  onFinish,
  onNextStep,
  beforeContent: BeforeContent,
}: WizardScreenProps) {
  const { route, step, setStep } = useStepNavigation();
  const { previousSteps } = getStepNeighbours(data, step);
  const previousStep = previousSteps.at(-1);

  const goToPreviousStep = () => {
    if (previousStep !== undefined) setStep(previousStep);
  };

  useRebuiltHistory(previousSteps);
  useHardwareBackPress(() => {
    goToPreviousStep();
    return previousStep !== undefined;
  });
  const isContentDrawn = useIsContentDrawn();

  return (
    <WizardScreenContext
      value={{ data, stepsValues, setCurrentStepValues, onFinish, onNextStep, setStep, goToPreviousStep }}
    >
      {BeforeContent && <BeforeContent previousSteps={previousSteps} goToPreviousStep={goToPreviousStep} />}
      {isContentDrawn ? (
        <StepForm key={`form_${route.name}_step_${step}`} />
      ) : (
        <Box flex={1} alignItems="center" justifyContent="center">
          <Loading />
        </Box>
      )}
    </WizardScreenContext>
  );
}
