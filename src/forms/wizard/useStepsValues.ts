import { useState } from 'react';
import type { FieldValues } from 'react-hook-form';
import type { StepsValues } from './types';

/** Keeps the values of a wizard in memory. Several steps may be saved before the next render. */
export function useStepsValues(initialValues: StepsValues | (() => StepsValues) = {}) {
  const [stepsValues, setStepsValues] = useState(initialValues);
  const setStepValues = (step: string, values: FieldValues) =>
    setStepsValues((newest) => ({ ...newest, [step]: values }));

  return { stepsValues, setStepValues };
}
