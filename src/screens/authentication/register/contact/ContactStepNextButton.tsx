import { Button, type ButtonProps } from '@/components/buttons/Button';
import { useHandlePotentialRemoteFieldsErrors } from '@/forms/serverErrors/useHandlePotentialRemoteFieldsErrors';
import { StepFooterContext } from '@/forms/wizard/StepFooterContext';
import { useStepSubmit } from '@/forms/wizard/useStepSubmit';
import { useTranslation } from '@/i18n/useTranslation';
import { use } from 'react';
import type { ContactStepValues } from './contactStepData';

interface ContactStepNextButtonProps extends Omit<ButtonProps, 'onPress' | 'children'> {
  /** Resolves with the server's answer when it refuses what was typed. */
  onNextStep: (form: { values: ContactStepValues }) => Promise<unknown>;
}

/** Leads to another sub-step, where the wizard's own button would leave the step. */
export function ContactStepNextButton({ onNextStep, ...props }: ContactStepNextButtonProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'wizardScreen.footer.actions' });
  const { setError } = use(StepFooterContext);
  const showFieldErrors = useHandlePotentialRemoteFieldsErrors();
  const { submit, isPending } = useStepSubmit({
    action: (values) => {
      setError?.(undefined);
      return onNextStep({ values: values as ContactStepValues });
    },
    onSuccess: showFieldErrors,
  });

  return (
    <Button variant="contained" size="small" loading={isPending} onPress={submit} {...props}>
      {t('next')}
    </Button>
  );
}
