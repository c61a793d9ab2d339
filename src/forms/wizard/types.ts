import type { Translate } from '@/i18n/types';
import type { ComponentType } from 'react';
import type { FieldValues } from 'react-hook-form';
import type { z } from 'zod';

/** The saved values of a wizard, by step. */
export type StepsValues = Partial<Record<string, FieldValues>>;

/** The route parameters of a step. The wizard itself reads only those listed here. */
export type StepParams = Readonly<{
  step: string;
  shouldContentBeRenderedByDefault?: boolean;
  [name: string]: unknown;
}>;

interface StepSurroundings {
  stepsValues: StepsValues;
  screenParams: StepParams;
}

export interface WizardStepData {
  component: ComponentType;
  getValidationSchema: (
    surroundings: StepSurroundings & { t: Translate<'form'> },
  ) => z.ZodType<FieldValues, FieldValues>;
  getDefaultValues: (surroundings: StepSurroundings) => FieldValues;
}

/** The steps of a wizard in their order. */
export type WizardData = Readonly<Record<string, WizardStepData>>;

interface CurrentStepValues {
  currentStepValues: FieldValues;
}

export interface WizardSettings {
  data: WizardData;
  stepsValues: StepsValues;
  /**
   * Saves the values of the current step. Several steps can close at once: update the newest values, not those of the
   * last render (`useStepsValues` does).
   */
  setCurrentStepValues: (values: FieldValues) => void;
  /** The action of the last step. An error that it throws may name fields. */
  onFinish: (values: CurrentStepValues) => Promise<unknown>;
  /** Runs before the next step opens. If it throws, the current step stays. */
  onNextStep?: (values: CurrentStepValues) => Promise<unknown>;
}
