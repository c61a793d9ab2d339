import { createContext } from 'react';
import type { ToastOperations } from './types';

/** Empty outside the toasts' host. */
export const ToastContext = createContext<Partial<ToastOperations>>({});
