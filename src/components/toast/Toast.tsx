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
      {toast && <ToastItem key={`toast-${toast.id}`} toast={toast} dismissToast={operations.dismissToast} />}
    </ToastContext>
  );
}
