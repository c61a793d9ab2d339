import type { Translate } from '@/i18n/types';
import type { ComponentType } from 'react';
import type { FieldValues } from 'react-hook-form';
import type { z } from 'zod';

/** What is saved of a wizard so far: the values of its steps by their keys. */
export type StepsValues = Partial<Record<string, FieldValues>>;

/** What a step's route carries; everything but the step itself belongs to the wizard's caller. */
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

/** The steps by their keys, in their order. */
export type WizardData = Readonly<Record<string, WizardStepData>>;

interface CurrentStepValues {
  currentStepValues: FieldValues;
}

export interface WizardSettings {
  data: WizardData;
  stepsValues: StepsValues;
  /**
   * Keeps the values of the step that calls it. Several steps can leave at once: start from the newest values, not
   * from those of the last drawing (`useStepsValues` does).
   */
  setCurrentStepValues: (values: FieldValues) => void;
  /** The last step's action. What it throws may name fields; what it resolves with is ignored. */
  onFinish: (values: CurrentStepValues) => Promise<unknown>;
  /** Runs before the wizard moves on; when it fails, the step stays. */
  onNextStep?: (values: CurrentStepValues) => Promise<unknown>;
}
