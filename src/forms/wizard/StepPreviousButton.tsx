import { Button, type ButtonProps } from '@/components/buttons/Button';
import { useTranslation } from '@/i18n/useTranslation';
import { useWizardScreenContext } from './WizardScreenContext';

export function StepPreviousButton(props: ButtonProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'wizardScreen.footer.actions' });
  const { goToPreviousStep } = useWizardScreenContext();
  return (
    <Button size="small" onPress={goToPreviousStep} {...props}>
      {t('previous')}
    </Button>
  );
}
