import { ScreenHeader } from '@/components/page/ScreenHeader';
import type { WizardBeforeContentProps } from '@/forms/wizard/WizardScreen';
import { useTranslation } from '@/i18n/useTranslation';

/** The first step has no header: its own buttons lead out. */
export function RegisterBeforeContent({ previousSteps, goToPreviousStep }: WizardBeforeContentProps) {
  const { t } = useTranslation('authentication', { keyPrefix: 'register' });
  if (previousSteps.length === 0) return null;
  return (
    <ScreenHeader
      label={t('screenHeaderTitle')}
      showGoBackTouchable
      onGoBackTouchablePress={goToPreviousStep}
    />
  );
}
