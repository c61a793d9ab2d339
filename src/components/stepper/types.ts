import type { Drawing } from '../primitives/SvgIcon';

/** One circle of the stepper. */
export interface DisplayedStep {
  label: string;
  icon: Drawing;
  /** The form steps that the circle stands for; a press leads to the first. */
  formSteps: string[];
}

/** The circles by their identifiers, in their order. */
export type DisplayedSteps = Record<string, DisplayedStep>;
