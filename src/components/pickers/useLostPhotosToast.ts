import { useTranslation } from '@/i18n/useTranslation';
import { useToast } from '../toast/useToast';

/** Returns a function that shows that photos could not be read or uploaded. */
export function useLostPhotosToast(): () => void {
  const { t } = useTranslation('rides', { keyPrefix: 'publish.photoAttachmentErrorToast' });
  const { showToast } = useToast();
  return () => showToast({ type: 'info', title: t('title'), subTitle: t('subTitle') });
}
