import { createRandomId } from '@/platform/random-id';
import { startForegroundTimer } from '@/platform/startForegroundTimer';
import { TopLayer } from '@/platform/top-layer';
import { type ReactNode, useEffect, useState } from 'react';
import { ToastItem } from './ToastItem';
import type { CurrentToast, ToastOperations } from './types';
import { ToastContext } from './useToast';

export const TOAST_DEFAULT_VISIBILITY_TIME = 4000;

/** Shows the toasts of all components inside it, one at a time. */
export function Toast({ children }: { children: ReactNode }) {
  const [toast, setToast] = useState<CurrentToast | null>(null);
  // Create the operations only once: callers keep them in callbacks that outlive a render.
  const [operations] = useState((): ToastOperations => ({
    showToast: ({ visibilityTime = TOAST_DEFAULT_VISIBILITY_TIME, ...options }) =>
      setToast({ ...options, visibilityTime, id: createRandomId() }),
    dismissToast: () => setToast(null),
  }));

  // A new toast replaces the current one and its timer.
  useEffect(
    () => (toast ? startForegroundTimer(operations.dismissToast, toast.visibilityTime) : undefined),
    [toast, operations],
  );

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
