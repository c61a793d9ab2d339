import { use } from 'react';
import { useWatch } from 'react-hook-form';
import { RegisterStackContext } from '../RegisterStackContext';
import type { InformationsStepValues } from './informationsStepData';

/** What decides which groups of fields show. */
export function useInformationsForm() {
  const values = useWatch() as InformationsStepValues;
  const { isLoggedIn } = use(RegisterStackContext);
  return { values, isLoggedIn };
}
