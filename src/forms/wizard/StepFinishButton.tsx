import { Button, type ButtonProps } from '@/components/buttons/Button';
import { useTranslation } from '@/i18n/useTranslation';
import { use } from 'react';
import { useHandlePotentialRemoteFieldsErrors } from '../serverErrors/useHandlePotentialRemoteFieldsErrors';
import { StepFooterContext } from './StepFooterContext';
import { useStepSubmit } from './useStepSubmit';
import { useWizardScreenContext } from './WizardScreenContext';

export function StepFinishButton(props: ButtonProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'wizardScreen.footer.actions' });
  const { finishButtonProps, setError } = use(StepFooterContext);
  const { onFinish } = useWizardScreenContext();
  const showFieldErrors = useHandlePotentialRemoteFieldsErrors();

  const { submit, isPending } = useStepSubmit({
    action: (currentStepValues) => {
      setError?.(undefined);
      return onFinish({ currentStepValues });
    },
    onSuccess: showFieldErrors,
  });

  return (
    <Button
      variant="contained"
      size="small"
      loading={isPending}
      onPress={submit}
      {...finishButtonProps}
      {...props}
    >
      {finishButtonProps?.children ?? t('validate')}
    </Button>
  );
}
