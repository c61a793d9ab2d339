import { Button, type ButtonProps } from '@/components/buttons/Button';
import { useTranslation } from '@/i18n/useTranslation';
import AddAlertIcon from '@assets/icons/bell-plus.svg';

export function CreateAlertButton(props: ButtonProps) {
  const { t } = useTranslation('commons', { keyPrefix: 'createNewRoutePressable.createAlertButton' });
  return (
    <Button variant="contained" color="primary" startIcon={AddAlertIcon} {...props}>
      {t('label')}
    </Button>
  );
}
