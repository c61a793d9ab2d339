import { useTranslation } from '@/i18n/useTranslation';
import { useToast } from '../toast/useToast';

/** Gives a function that says that photos could not be read, or have not arrived. */
export function useLostPhotosToast(): () => void {
  const { t } = useTranslation('rides', { keyPrefix: 'publish.photoAttachmentErrorToast' });
  const { showToast } = useToast();
  return () => showToast({ type: 'info', title: t('title'), subTitle: t('subTitle') });
}
