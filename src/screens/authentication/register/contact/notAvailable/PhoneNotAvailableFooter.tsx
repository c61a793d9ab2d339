import { Button } from '@/components/buttons/Button';
import { useTranslation } from '@/i18n/useTranslation';
import { useState } from 'react';
import { ContactStepFooter } from '../ContactStepFooter';
import { ContactStepNextButton } from '../ContactStepNextButton';

interface PhoneNotAvailableFooterProps {
  onPrevStep: () => void;
  onNextStep: () => Promise<void>;
}

export function PhoneNotAvailableFooter({ onPrevStep, onNextStep }: PhoneNotAvailableFooterProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'wizardScreen.footer.actions' });
  const [error, setError] = useState<Error>();

  return (
    <ContactStepFooter error={error} setError={setError}>
      <Button size="small" flex={1} onPress={onPrevStep}>
        {t('previous')}
      </Button>
      <ContactStepNextButton flex={1} onNextStep={onNextStep} />
    </ContactStepFooter>
  );
}
