import { Button, type ButtonProps } from '@/components/buttons/Button';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavigation } from '@react-navigation/native';

/** Leaves the wizard; nothing is saved. */
export function StepCancelButton(props: ButtonProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'wizardScreen.footer.actions' });
  const navigation = useNavigation();

  const leave = () => {
    if (navigation.canGoBack()) navigation.goBack();
  };

  return (
    <Button size="small" onPress={leave} {...props}>
      {t('cancel')}
    </Button>
  );
}
