import { Button } from '@/components/buttons/Button';
import { StepFinishButton } from '@/forms/wizard/StepFinishButton';
import type { FooterError } from '@/forms/wizard/StepFooterContext';
import { useTranslation } from '@/i18n/useTranslation';
import { ContactStepFooter } from '../ContactStepFooter';
import { useChangePhone } from '../useChangePhone';

interface VerifyCodeSubStepFooterProps {
  error: FooterError | undefined;
  setError: (error: FooterError | undefined) => void;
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
