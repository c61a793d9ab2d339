import { AnimatedBox } from '@/components/primitives/AnimatedBox';
import { ControlledTextField } from '@/forms/fields/ControlledTextField';
import { useTranslation } from '@/i18n/useTranslation';
import { FadeIn } from 'react-native-reanimated';

export function ReferralFields() {
  const { t } = useTranslation('authentication', {
    keyPrefix: 'register.steps.informations.fields.referredByCode',
  });
  return (
    <AnimatedBox entering={FadeIn}>
      <ControlledTextField
        controllerName="referredByCode"
        label={t('label')}
        textFieldProps={{
          textInputProps: { placeholder: t('placeholder'), autoCapitalize: 'characters', autoCorrect: false },
        }}
        marginTop="m"
      />
    </AnimatedBox>
  );
}
