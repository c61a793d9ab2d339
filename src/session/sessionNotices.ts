import type { ToastOptions } from '@/components/toast/types';

type ShowToast = (options: ToastOptions) => void;

let showToast: ShowToast = () => {};

/** The session may end while no screen is looking; whoever draws toasts says here how to show one. */
export function showSessionNoticesWith(show: ShowToast): () => void {
  showToast = show;
  return () => {
    showToast = () => {};
  };
}

export const showSessionNotice: ShowToast = (options) => showToast(options);
