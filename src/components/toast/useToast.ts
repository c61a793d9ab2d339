import { createContext, use } from 'react';
import type { ToastOperations } from './types';

/** Works below the toast host only. */
export function useToast(): ToastOperations {
  return use(ToastContext) as ToastOperations;
}

/** Empty outside the toasts' host. */
export const ToastContext = createContext<Partial<ToastOperations>>({});
