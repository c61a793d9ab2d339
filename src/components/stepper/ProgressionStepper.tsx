import { Box, type BoxProps } from '../primitives/Box';
import { getCanDisplayedStepBePressed } from './getCanDisplayedStepBePressed';
import { PROGRESSION_STEPPER_CIRCLE_DIMENSION, StepCircle } from './StepCircle';
import type { DisplayedSteps } from './types';

const MAX_WIDTH = 275;
const LINE_HEIGHT = 1;

interface ProgressionStepperProps extends Omit<BoxProps, 'children'> {
  displayedSteps: DisplayedSteps;
  /** The form step that the wizard currently shows. */
  currentStepId: string;
  setStep?: (step: string) => void;
}

/** Shows the user's progress in a wizard. A press on an earlier step goes back to it. */
export function ProgressionStepper({
  displayedSteps,
  currentStepId,
  setStep,
  ...props
}: ProgressionStepperProps) {
  const steps = Object.entries(displayedSteps);
  const currentPosition = steps.findIndex(([, { formSteps }]) => formSteps.includes(currentStepId));

  return (
    // The labels are wider than their circles: without a padding, the outer ones would be cut off.
    <Box width="100%" alignItems="center" paddingHorizontal="m">
      <Box
        width="100%"
        maxWidth={MAX_WIDTH}
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        marginBottom="xl"
        {...props}
      >
        <Box
          position="absolute"
          left={0}
          right={0}
          top={(PROGRESSION_STEPPER_CIRCLE_DIMENSION - LINE_HEIGHT) / 2}
          height={LINE_HEIGHT}
          backgroundColor="secondary"
        />
        {steps.map(([id, step], position) => (
          <StepCircle
            key={`displayed-step-${id}`}
            step={step}
            isPast={position < currentPosition}
            isCurrent={step.formSteps.includes(currentStepId)}
            canBePressed={getCanDisplayedStepBePressed({
              displayedStepId: id,
              displayedSteps,
              currentStepId,
            })}
            onPress={() => step.formSteps[0] && setStep?.(step.formSteps[0])}
          />
        ))}
      </Box>
    </Box>
  );
}
