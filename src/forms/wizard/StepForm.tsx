import { log } from '@/core/log';
import { useTranslation } from '@/i18n/useTranslation';
import { isBackButtonPressed } from '@/platform/back-button';
import { zodResolver } from '@hookform/resolvers/zod';
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  type FieldValues,
  FormProvider,
  type Resolver,
  useForm,
  type UseFormReturn,
  useFormState,
} from 'react-hook-form';
import { isDeepEqual } from '../isDeepEqual';
import { StepFormsContext } from './StepFormsContext';
import { StepSubmitContext, type SubmitStep } from './StepSubmitContext';
import { completeByDefaults, keepCarriedValues } from './stepValues';
import type { StepsValues, WizardStepData } from './types';
import { useStepNavigation } from './useStepNavigation';
import { useWizardScreenContext } from './WizardScreenContext';

/**
 * The actions that go back within a wizard: to another step, by a swipe, or by a press on the open tab. The values of
 * the step are saved then, but not when the wizard is cancelled.
 */
const WAYS_BACK = ['NAVIGATE', 'POP', 'POP_TO_TOP'];

/** The form of one step, around the component of the step. */
export function StepForm() {
  const { t } = useTranslation('form');
  const { stepsValues, setCurrentStepValues } = useWizardScreenContext();
  const { navigation, route, step } = useStepNavigation();
  const { component: StepComponent, getValidationSchema } = useStepData();
  const defaultValues = useStepFormDefaultValues();

  const resolver: Resolver = (values, ...submission) => {
    const schema = getValidationSchema({ t, stepsValues, screenParams: route.params });
    return zodResolver(schema.transform((known) => keepCarriedValues(known, values)))(values, ...submission);
  };
  const form = useForm({ defaultValues, resolver, mode: 'onSubmit', reValidateMode: 'onSubmit' });
  useRefreshedDefaults({ form, step, defaultValues, stepsValues });

  const saveValues = useEffectEvent(() => setCurrentStepValues(form.getValues()));
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data }) => {
        if (WAYS_BACK.includes(data.action.type) || isBackButtonPressed()) saveValues();
      }),
    [navigation],
  );

  const forms = use(StepFormsContext);
  useEffect(() => {
    forms.set(step, form);
    return () => void forms.delete(step);
  }, [form, forms, step]);

  const submitStep = useRef<SubmitStep>(null);

  return (
    <FormProvider {...form}>
      <StepSubmitContext value={submitStep}>
        <StepComponent key={`step_component_${step}`} />
      </StepSubmitContext>
    </FormProvider>
  );
}

/** The values that prefill the step: its saved values, completed by its defaults. */
export function useStepFormDefaultValues(): FieldValues {
  const { stepsValues } = useWizardScreenContext();
  const { route, step } = useStepNavigation();
  const { getDefaultValues } = useStepData();
  const defaults = getDefaultValues({ stepsValues, screenParams: route.params });
  return completeByDefaults(stepsValues[step], defaults);
}

interface RefreshedDefaults {
  form: UseFormReturn;
  step: string;
  defaultValues: FieldValues;
  stepsValues: StepsValues;
}

/**
 * Resets the form when its default values change, until the user types something or submits the form. When all saved
 * values are removed, the form is reset in any case.
 */
function useRefreshedDefaults({ form, step, defaultValues, stepsValues }: RefreshedDefaults): void {
  const { isSubmitting } = useFormState({ control: form.control });
  const isAnythingSaved = Object.keys(stepsValues).length > 0;
  const wasAnythingSaved = useRef(isAnythingSaved);
  const untouchedValues = useRef(defaultValues);

  const refresh = useEffectEvent(() => {
    const isEverythingRemoved = wasAnythingSaved.current && !isAnythingSaved;
    wasAnythingSaved.current = isAnythingSaved;

    const values = form.getValues();
    if (isDeepEqual(values, defaultValues)) {
      untouchedValues.current = defaultValues;
      return;
    }
    if (!isEverythingRemoved && (isSubmitting || !isDeepEqual(values, untouchedValues.current))) return;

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

/**
 * The row of the step in the table of the wizard. A step that leaves the table while it is open keeps its last row.
 */
function useStepData(): WizardStepData {
  const { data } = useWizardScreenContext();
  const { step } = useStepNavigation();
  const row = data[step];
  const [known, setKnown] = useState(row);
  if (row && row !== known) setKnown(row);

  const stepData = row ?? known;
  if (!stepData) throw new Error(`The wizard has no step "${step}".`);
  return stepData;
}
