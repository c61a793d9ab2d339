import { useTranslation } from '@/i18n/useTranslation';
import { copyText } from '@/platform/clipboard';
import type { ToastOptions } from './types';
import { useToast } from './useToast';

/** Returns a function that copies a text and then shows the given toast, or an error if copying has failed. */
export function useCopyText(): (text: string, toast: ToastOptions) => Promise<void> {
  const { t } = useTranslation();
  const { showToast } = useToast();

  return async (text, toast) => {
    try {
      await copyText(text);
      showToast(toast);
    } catch {
      showToast({ type: 'error', title: t('anErrorOccurred') });
    }
  };
}
