import { createContext, use } from 'react';
import type { ToastOperations } from './types';

/** Returns the functions that show and hide toasts. Works only inside a `Toast`. */
export function useToast(): ToastOperations {
  return use(ToastContext) as ToastOperations;
}

/** The functions of the surrounding `Toast`. Empty outside of one. */
export const ToastContext = createContext<Partial<ToastOperations>>({});
