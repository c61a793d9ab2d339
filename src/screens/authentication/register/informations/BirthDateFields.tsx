import { Card } from '@/components/cards/Card';
import { AnimatedBox } from '@/components/primitives/AnimatedBox';
import { ControlledBirthDateField } from '@/forms/fields/ControlledBirthDateField';
import { useTranslation } from '@/i18n/useTranslation';
import { FadeIn } from 'react-native-reanimated';

export function BirthDateFields() {
  const { t } = useTranslation('authentication', { keyPrefix: 'register.steps.informations.fields' });
  return (
    <AnimatedBox entering={FadeIn}>
      <Card color="secondary" marginTop="l">
        {t('birthdate.info')}
      </Card>
      <ControlledBirthDateField controllerName="birthdate" marginTop="m" />
    </AnimatedBox>
  );
}
