import { Card } from '@/components/cards/Card';
import { AnimatedBox } from '@/components/primitives/AnimatedBox';
import { ControlledPasswordField } from '@/forms/fields/ControlledPasswordField';
import { useTranslation } from '@/i18n/useTranslation';
import { FadeIn } from 'react-native-reanimated';

export function PasswordFields() {
  const { t } = useTranslation('authentication', { keyPrefix: 'register.steps.informations.fields' });
  const { t: tForm } = useTranslation('form');

  return (
    <AnimatedBox entering={FadeIn}>
      <Card color="secondary" marginTop="l">
        {tForm('passwordInstruction')}
      </Card>
      <ControlledPasswordField controllerName="password" isNewPassword marginTop="m" />
      <ControlledPasswordField
        controllerName="passwordConfirmation"
        label={t('passwordConfirmation.label')}
        isNewPassword
        marginTop="m"
      />
    </AnimatedBox>
  );
}
