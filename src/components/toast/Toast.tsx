import { createRandomId } from '@/platform/random-id';
import { TopLayer } from '@/platform/top-layer';
import { type ReactNode, useState } from 'react';
import { ToastItem } from './ToastItem';
import type { CurrentToast, ToastOperations, ToastOptions } from './types';
import { ToastContext } from './useToast';

/** Hosts the toasts of everything below it. */
export function Toast({ children }: { children: ReactNode }) {
  const [toast, setToast] = useState<CurrentToast | null>(null);
  // Made once: callers keep the operations in long-lived callbacks.
  const [operations] = useState(() => createToastOperations(setToast));

  return (
    <ToastContext value={operations}>
      {children}
      {toast && (
        // Each toast takes a new layer: an older one lies below the modal screens opened since.
        <TopLayer key={`toast-${toast.id}`}>
          <ToastItem toast={toast} dismissToast={operations.dismissToast} />
        </TopLayer>
      )}
    </ToastContext>
  );
}

export const TOAST_DEFAULT_VISIBILITY_TIME = 4000;

/** One toast and one timer at a time: a new toast takes the place of the one shown. */
function createToastOperations(setToast: (toast: CurrentToast | null) => void): ToastOperations {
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
