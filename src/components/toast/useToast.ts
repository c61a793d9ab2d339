import { createContext, use } from 'react';
import type { ToastOperations } from './types';

/** Works only inside a `Toast`. */
export function useToast(): ToastOperations {
  return use(ToastContext) as ToastOperations;
}

/** The functions that show and hide toasts. Empty outside of a `Toast`. */
export const ToastContext = createContext<Partial<ToastOperations>>({});
