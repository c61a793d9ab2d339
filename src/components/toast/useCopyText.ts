import { useTranslation } from '@/i18n/useTranslation';
import { copyText } from '@/platform/clipboard';
import type { ToastOptions } from './types';
import { useToast } from './useToast';

/** Copies a text and shows the toast that says so, or one that says that it could not. */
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
