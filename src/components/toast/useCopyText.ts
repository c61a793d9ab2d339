import { useTranslation } from '@/i18n/useTranslation';
import { copyText } from '@/platform/clipboard';
import { useToast } from './useToast';

/** Copies a text and says so, or says that it could not. */
export function useCopyText(): (text: string, toast: { title: string; subTitle?: string }) => Promise<void> {
  const { t } = useTranslation();
  const { showToast } = useToast();

  return async (text, toast) => {
    try {
      await copyText(text);
      showToast({ type: 'info', ...toast });
    } catch {
      showToast({ type: 'error', title: t('anErrorOccurred') });
    }
  };
}
