import { useTranslation } from '@/i18n/useTranslation';
import InstantBookingIcon from '@assets/icons/instant-booking.svg';
import { IconTextChip, type IconTextChipProps } from './IconTextChip';

/** The first carrier who takes the ride has booked it. */
export function PrePaidChip(props: Omit<IconTextChipProps, 'icon' | 'label'>) {
  const { t } = useTranslation('rides', { keyPrefix: 'commons' });
  return <IconTextChip icon={InstantBookingIcon} label={t('prePaid')} color="specificDeal" {...props} />;
}
