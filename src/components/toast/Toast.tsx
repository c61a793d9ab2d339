import { createRandomId } from '@/platform/random-id';
import { TopLayer } from '@/platform/top-layer';
import { type ReactNode, useState } from 'react';
import { ToastItem } from './ToastItem';
import type { CurrentToast, ToastOperations, ToastOptions } from './types';
import { ToastContext } from './useToast';

/** Shows the toasts of all components inside it. */
export function Toast({ children }: { children: ReactNode }) {
  const [toast, setToast] = useState<CurrentToast | null>(null);
  // Created once, because callers keep the operations in callbacks that outlive a render.
  const [operations] = useState(() => createToastOperations(setToast));

  return (
    <ToastContext value={operations}>
      {children}
      {toast && (
        // The key gives each toast a new layer: the last one's layer is below modal screens that have opened since.
        <TopLayer key={`toast-${toast.id}`}>
          <ToastItem toast={toast} dismissToast={operations.dismissToast} />
        </TopLayer>
      )}
    </ToastContext>
  );
}

export const TOAST_DEFAULT_VISIBILITY_TIME = 4000;

/** Shows one toast at a time: a new toast replaces the current one and its timer. */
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
