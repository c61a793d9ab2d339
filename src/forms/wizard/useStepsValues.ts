import { useState } from 'react';
import type { FieldValues } from 'react-hook-form';
import type { StepsValues } from './types';

/** The saved values of a wizard that keeps them in memory. Several steps can be saved at once. */
export function useStepsValues(initialValues: StepsValues | (() => StepsValues) = {}) {
  const [stepsValues, setStepsValues] = useState(initialValues);
  const setStepValues = (step: string, values: FieldValues) =>
    setStepsValues((newest) => ({ ...newest, [step]: values }));

  return { stepsValues, setStepsValues, setStepValues };
}
