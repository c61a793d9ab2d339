import type { ToastOptions } from '@/components/toast/types';

type ShowToast = (options: ToastOptions) => void;

let showToast: ShowToast = () => {};

/**
 * Sets the function that shows toasts. The component that renders toasts calls this, because the session cannot import
 * it.
 */
export function showSessionNoticesWith(show: ShowToast): () => void {
  showToast = show;
  return () => {
    showToast = () => {};
  };
}

export const showSessionNotice: ShowToast = (options) => showToast(options);
