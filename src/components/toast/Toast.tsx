import { TopLayer } from '@/platform/top-layer';
import { type ReactNode, useState } from 'react';
import { ToastContext } from './ToastContext';
import { ToastItem } from './ToastItem';
import { createToastOperations } from './toastOperations';
import type { CurrentToast } from './types';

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
