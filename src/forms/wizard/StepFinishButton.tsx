import { ActionButton } from '@/components/actions/ActionButton';
import type { ButtonProps } from '@/components/buttons/Button';
import { useTranslation } from '@/i18n/useTranslation';
import { use } from 'react';
import { StepFooterContext } from './StepFooterContext';
import { useStepSubmit } from './useStepSubmit';
import { useWizardScreenContext } from './WizardScreenContext';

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
