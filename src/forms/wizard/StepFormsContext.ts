import { createContext } from 'react';
import type { UseFormReturn } from 'react-hook-form';

/**
 * The forms of the visited steps, by step. When the last step is refused by the server, the error may belong to a
 * field of an earlier step.
 */
export const StepFormsContext = createContext(new Map<string, UseFormReturn>());
