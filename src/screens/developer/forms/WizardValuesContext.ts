import type { useStepsValues } from '@/forms/wizard/useStepsValues';
import { createContext } from 'react';

type WizardValues = Pick<ReturnType<typeof useStepsValues>, 'stepsValues' | 'setStepValues'>;

export const WizardValuesContext = createContext<WizardValues>({ stepsValues: {}, setStepValues: () => {} });
