import type { WizardData } from './types';

interface StepNeighbours {
  previousSteps: string[];
  /** Nothing for the last step. */
  nextStep: string | undefined;
}

/** A step that the table has lost while it was open counts as the one after the last. */
export function getStepNeighbours(data: WizardData, step: string): StepNeighbours {
  const steps = Object.keys(data);
  const index = steps.indexOf(step);
  const position = index === -1 ? steps.length : index;
  return { previousSteps: steps.slice(0, position), nextStep: steps[position + 1] };
}
