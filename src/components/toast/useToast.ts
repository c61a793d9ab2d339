import { use } from 'react';
import { ToastContext } from './ToastContext';
import type { ToastOperations } from './types';

/** Works below the toast host only. */
export function useToast(): ToastOperations {
  return use(ToastContext) as ToastOperations;
}
