import { createContext } from 'react';
import type { ToastOperations } from './types';

/** Sheets read it to hand it on to their content, which is drawn elsewhere in the tree. */
export const ToastContext = createContext<Partial<ToastOperations>>({});
