import { Button } from '@/components/buttons/Button';
import { StepFinishButton } from '@/forms/wizard/StepButtons';
import { useTranslation } from '@/i18n/useTranslation';
import { ContactStepFooter } from '../ContactStepFooter';
import { useChangePhone } from '../useChangePhone';

interface VerifyCodeSubStepFooterProps {
  error: Error | undefined;
  setError: (error: Error | undefined) => void;
}

export function VerifyCodeSubStepFooter({ error, setError }: VerifyCodeSubStepFooterProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'wizardScreen.footer.actions' });
  const changePhone = useChangePhone();

  return (
    <ContactStepFooter error={error} setError={setError}>
      <Button size="small" flex={1} onPress={changePhone}>
        {t('previous')}
      </Button>
      <StepFinishButton flex={1} />
    </ContactStepFooter>
  );
}
