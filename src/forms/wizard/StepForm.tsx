import { useTranslation } from '@/i18n/useTranslation';
import { isBackButtonPressed } from '@/platform/back-button/pressed';
import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useEffectEvent, useRef } from 'react';
import { FormProvider, type Resolver, useForm } from 'react-hook-form';
import { keepCarriedValues } from './keepCarriedValues';
import { StepSubmitContext, type SubmitStep } from './StepSubmitContext';
import { useRefreshedDefaults } from './useRefreshedDefaults';
import { useStepData } from './useStepData';
import { useStepFormDefaultValues } from './useStepFormDefaultValues';
import { useStepNavigation } from './useStepNavigation';
import { useWizardScreenContext } from './WizardScreenContext';

/** The form of the current step, around the step's own component. */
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
        // The wizard's own moves; whoever leaves it otherwise wants nothing kept.
        if (data.action.type === 'NAVIGATE' || isBackButtonPressed()) saveValues();
      }),
    [navigation],
  );

  const submitStep = useRef<SubmitStep>(null);

  return (
    <FormProvider {...form}>
      <StepSubmitContext value={submitStep}>
        <StepComponent key={`step_component_${step}`} />
      </StepSubmitContext>
    </FormProvider>
  );
}
