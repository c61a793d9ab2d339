import { Box } from '@/components/primitives/Box';
import { StepFooterContext } from '@/forms/wizard/StepFooterContext';
import { StepFooterError } from '@/forms/wizard/StepFooterError';
import type { ReactNode } from 'react';

interface ContactStepFooterProps {
  error: Error | undefined;
  setError: (error: Error | undefined) => void;
  children: ReactNode;
}

/** What went wrong on a sub-step, above its buttons. */
export function ContactStepFooter({ error, setError, children }: ContactStepFooterProps) {
  return (
    <Box flexGrow={1} justifyContent="flex-end" marginTop="xl">
      <StepFooterError error={error} marginBottom="sToM" />
      <StepFooterContext value={{ error, setError }}>
        <Box flexDirection="row" gap="m">
          {children}
        </Box>
      </StepFooterContext>
    </Box>
  );
}
