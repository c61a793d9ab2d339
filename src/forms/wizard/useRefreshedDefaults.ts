import { log } from '@/core/log';
import { useEffect, useEffectEvent, useRef } from 'react';
import { type FieldValues, useFormState, type UseFormReturn } from 'react-hook-form';
import { isDeepEqual } from '../isDeepEqual';
import type { StepsValues } from './types';

interface RefreshedDefaults {
  form: UseFormReturn;
  step: string;
  defaultValues: FieldValues;
  stepsValues: StepsValues;
}

/**
 * Lets a form follow the record behind it until the user changes something or sends it. A user who drops everything
 * that was saved gets an empty form whatever it holds.
 */
export function useRefreshedDefaults({ form, step, defaultValues, stepsValues }: RefreshedDefaults): void {
  const { isSubmitting } = useFormState({ control: form.control });
  const isAnythingSaved = Object.keys(stepsValues).length > 0;
  const wasAnythingSaved = useRef(isAnythingSaved);
  const untouchedValues = useRef(defaultValues);

  const refresh = useEffectEvent(() => {
    const hasStartedAnew = wasAnythingSaved.current && !isAnythingSaved;
    wasAnythingSaved.current = isAnythingSaved;

    const values = form.getValues();
    if (isDeepEqual(values, defaultValues)) return;
    if (!hasStartedAnew && (isSubmitting || !isDeepEqual(values, untouchedValues.current))) return;

    log(
      'StepForm',
      'ℹ️',
      `Detected change in defaultValues for step "${step}" which is not equal to current form values. Resetting form values.`,
    );
    untouchedValues.current = defaultValues;
    form.reset(defaultValues, { keepFieldsRef: true });
  });

  useEffect(() => refresh(), [defaultValues, isAnythingSaved]);
}
