import { ActionButton } from '@/components/actions/ActionButton';
import type { ButtonProps } from '@/components/buttons/Button';
import { Box } from '@/components/primitives/Box';
import { StepFooterContext } from '@/forms/wizard/StepFooterContext';
import { StepFooterError } from '@/forms/wizard/StepFooterError';
import { useStepSubmit } from '@/forms/wizard/useStepSubmit';
import { useTranslation } from '@/i18n/useTranslation';
import type { ReactNode } from 'react';
import { useFormContext } from 'react-hook-form';
import { ContactStepSubStep, type ContactStepValues } from './contactStepData';

interface ContactStepFooterProps {
  error: Error | undefined;
  setError: (error: Error | undefined) => void;
  children: ReactNode;
}

/** Footer of a sub-step: its error above its buttons. */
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

interface ContactStepNextButtonProps extends Pick<ButtonProps, 'flex'> {
  onNextStep: (form: { values: ContactStepValues }) => Promise<unknown>;
}

/** Submits a sub-step and opens the next one. The wizard's own button would leave the whole step. */
export function ContactStepNextButton({ onNextStep, ...props }: ContactStepNextButtonProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'wizardScreen.footer.actions' });
  const goToNextSubStep = useStepSubmit({
    action: (values) => onNextStep({ values: values as ContactStepValues }),
  });

  return (
    <ActionButton action={goToNextSubStep} variant="contained" size="small" {...props}>
      {t('next')}
    </ActionButton>
  );
}

/** Returns to the phone number, which keeps its value. */
export function useChangePhone(): () => void {
  const { setValue } = useFormContext<ContactStepValues>();
  return () => setValue('subStep', ContactStepSubStep.Phone);
}
