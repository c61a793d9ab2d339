import { createRandomId } from '@/platform/random-id';
import type { CurrentToast, ToastOperations, ToastOptions } from './types';

export const TOAST_DEFAULT_VISIBILITY_TIME = 4000;

/** One toast and one timer at a time: a new toast takes the place of the one shown. */
export function createToastOperations(setToast: (toast: CurrentToast | null) => void): ToastOperations {
  let timer: ReturnType<typeof setTimeout> | undefined;

  function dismissToast() {
    clearTimeout(timer);
    setToast(null);
  }

  function showToast({ visibilityTime = TOAST_DEFAULT_VISIBILITY_TIME, ...toast }: ToastOptions) {
    clearTimeout(timer);
    setToast({ ...toast, id: createRandomId() });
    timer = setTimeout(dismissToast, visibilityTime);
  }

  return { showToast, dismissToast };
}
