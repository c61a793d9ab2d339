import { ScrollIntoViewContext } from '@/components/page/ScrollViewWithInputs';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { use, useEffect, useRef, useState } from 'react';
import { useFormContext } from 'react-hook-form';
import type { View } from 'react-native';
import {
  StepCancelButton,
  StepFinishButton,
  StepGoToNextStepButton,
  StepPreviousButton,
} from './StepButtons';
import { StepFooterContext, type StepFooterContextValue } from './StepFooterContext';
import { StepFooterError } from './StepFooterError';
import { getStepNeighbours, useStepNavigation } from './useStepNavigation';
import { useWizardScreenContext } from './WizardScreenContext';

/** Limits the width of steps and their buttons on tablets. */
export const MAX_STEP_WIDTH = 500;

export interface StepFooterProps
  extends
    Omit<BoxProps, 'children'>,
    Pick<StepFooterContextValue, 'finishButtonProps' | 'cancelButtonProps' | 'nextButtonProps'> {}

/** The end of every step: an error message and the buttons. */
export function StepFooter({
  finishButtonProps,
  cancelButtonProps,
  nextButtonProps,
  ...props
}: StepFooterProps) {
  const [error, setError] = useState<Error>();
  const footer = useRef<View>(null);
  const scrollIntoView = use(ScrollIntoViewContext);
  const { getErrors } = useFormContext();

  useEffect(() => {
    // Do not scroll away from an invalid field, to which the form has already scrolled.
    const isToldByField = Object.keys(getErrors()).some((name) => name !== 'root');
    // Scroll to the error message and the buttons, which may be below the edge of the screen.
    if (error && !isToldByField && footer.current) scrollIntoView?.(footer.current);
  }, [error, getErrors, scrollIntoView]);

  return (
    <Box ref={footer} flexGrow={1} justifyContent="flex-end" marginTop="xl" {...props}>
      <StepFooterError error={error} marginBottom="sToM" />
      <StepFooterContext
        value={{
          finishButtonProps,
          cancelButtonProps,
          nextButtonProps,
          error,
          setError,
        }}
      >
        <StepActions />
      </StepFooterContext>
    </Box>
  );
}

/** Cancel or previous, then next or finish, depending on the position of the step. */
function StepActions() {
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
