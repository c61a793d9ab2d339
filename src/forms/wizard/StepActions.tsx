import { Box } from '@/components/primitives/Box';
import { use } from 'react';
import { getStepNeighbours } from './getStepNeighbours';
import { MAX_STEP_WIDTH } from './maxStepWidth';
import { StepCancelButton } from './StepCancelButton';
import { StepFinishButton } from './StepFinishButton';
import { StepFooterContext } from './StepFooterContext';
import { StepGoToNextStepButton } from './StepGoToNextStepButton';
import { StepPreviousButton } from './StepPreviousButton';
import { useStepNavigation } from './useStepNavigation';
import { useWizardScreenContext } from './WizardScreenContext';

/** The buttons of a step, by its place in the wizard. */
export function StepActions() {
  const { data } = useWizardScreenContext();
  const { step } = useStepNavigation();
  const { cancelButtonProps } = use(StepFooterContext);
  const { previousSteps, nextStep } = getStepNeighbours(data, step);
  const isFirst = previousSteps.length === 0;

  return (
    <Box
      flexDirection="row"
      justifyContent="flex-end"
      alignSelf="center"
      width="100%"
      maxWidth={MAX_STEP_WIDTH}
    >
      {isFirst && cancelButtonProps?.visible !== false && <StepCancelButton flex={1} marginRight="sToM" />}
      {!isFirst && <StepPreviousButton flex={1} marginRight="sToM" />}
      {nextStep === undefined ? <StepFinishButton flex={1} /> : <StepGoToNextStepButton flex={1} />}
    </Box>
  );
}
