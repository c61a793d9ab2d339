import { ActionButton } from '@/components/actions/ActionButton';
import type { ButtonProps } from '@/components/buttons/Button';
import { useStepSubmit } from '@/forms/wizard/useStepSubmit';
import { useTranslation } from '@/i18n/useTranslation';
import type { ContactStepValues } from './contactStepData';

interface ContactStepNextButtonProps extends Pick<ButtonProps, 'flex'> {
  onNextStep: (form: { values: ContactStepValues }) => Promise<unknown>;
}

/** Leads to another sub-step, where the wizard's own button would leave the step. */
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
