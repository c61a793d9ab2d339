import { useTranslation } from '@/i18n/useTranslation';
import { AvatarBadge } from './AvatarBadge';

export const MAXIMUM_RATE = 5;

export function Rate({ rate }: { rate: number | null }) {
  const { t } = useTranslation();
  return rate === null ? (
    <AvatarBadge fontFamily="regular">{t('avatar.rate.new')}</AvatarBadge>
  ) : (
    <AvatarBadge fontFamily="bold">{`${rate} / ${MAXIMUM_RATE}`}</AvatarBadge>
  );
}
