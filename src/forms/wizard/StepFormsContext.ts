import { createContext } from 'react';
import type { UseFormReturn } from 'react-hook-form';

/** The forms of the visited steps, by step: what the server refuses may have been typed in an earlier one. */
export const StepFormsContext = createContext(new Map<string, UseFormReturn>());
