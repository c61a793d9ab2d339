import { useTranslation } from '@/i18n/useTranslation';
import HandlingIcon from '@assets/icons/handling.svg';
import { IconTextChip, type IconTextChipProps } from './IconTextChip';

/** Help with carrying is asked for. */
export function ManHandlingChip(props: Omit<IconTextChipProps, 'icon' | 'label'>) {
  const { t } = useTranslation('rides', { keyPrefix: 'commons' });
  return <IconTextChip icon={HandlingIcon} label={t('manHandling')} color="warning" {...props} />;
}
