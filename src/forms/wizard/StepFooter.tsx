import { Box, type BoxProps } from '@/components/primitives/Box';
import { useState } from 'react';
import { StepActions } from './StepActions';
import { StepFooterContext, type StepFooterContextValue } from './StepFooterContext';
import { StepFooterError } from './StepFooterError';

export interface StepFooterProps
  extends
    Omit<BoxProps, 'children'>,
    Pick<StepFooterContextValue, 'finishButtonProps' | 'cancelButtonProps' | 'nextButtonProps'> {}

/** The end of every step: what went wrong, and the way on and back. */
export function StepFooter({
  finishButtonProps,
  cancelButtonProps,
  nextButtonProps,
  ...props
}: StepFooterProps) {
  const [error, setError] = useState<Error>();

  return (
    <Box flexGrow={1} justifyContent="flex-end" marginTop="xl" {...props}>
      <StepFooterError error={error} marginBottom="sToM" />
      <StepFooterContext value={{ finishButtonProps, cancelButtonProps, nextButtonProps, error, setError }}>
        <StepActions />
      </StepFooterContext>
    </Box>
  );
}
